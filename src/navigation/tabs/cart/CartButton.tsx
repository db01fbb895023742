import { memo, useEffect, useState } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { ScaleFade } from "@/shared/components/motion/ScaleFade";
import { Appearing } from "../Appearing";
import { AddToCartAnimation } from "./AddToCartAnimation";
import { hasActiveCarts } from "./cartContents";
import { FloatingCartButton } from "./FloatingCartButton";

/** The way to the cart, there as soon as the user puts something into it. */
export const CartButton = memo(function CartButton({ onPress }: { onPress: () => void }) {
  const [isAdding, setIsAdding] = useState(false);
  const hasCarts = hasActiveCarts.value;
  useEventBusConsumer({ eventId: "adding_to_cart", observer: () => setIsAdding(true) });
  // biome-ignore lint/correctness/useExhaustiveDependencies: from each change on the carts themselves decide.
  useEffect(() => setIsAdding(false), [hasCarts]);

  const isShowing = hasCarts || isAdding;
  return (
    <AddToCartAnimation>
      <Appearing isShown={isShowing}>
        <ScaleFade showing={isShowing}>
          <FloatingCartButton onPress={onPress} transparent={!isShowing} />
        </ScaleFade>
      </Appearing>
    </AddToCartAnimation>
  );
});
