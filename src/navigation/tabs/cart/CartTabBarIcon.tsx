import { useRef } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import {
  ItemIconShape,
  SlideInAnimatedBottomTabBarIcon,
  type SlideInIconHandle,
} from "../icons/SlideInAnimatedBottomTabBarIcon";
import { cartProductsCount } from "./cartContents";
import { SlidingText } from "./SlidingText";

interface Props {
  focused: boolean;
  /** Products do not slide into the icon. */
  disableAnimation?: boolean;
}

/** The cart with the number of products in it. */
export function CartTabBarIcon({ focused, disableAnimation = false }: Props) {
  const icon = useRef<SlideInIconHandle>(null);
  useEventBusConsumer({
    eventId: "added_to_cart",
    observer: (added) => {
      if (disableAnimation || added.disableAnimation || !added.variantImageUrl) return;
      icon.current?.startAnimation({ imageUrl: added.variantImageUrl, shape: ItemIconShape.SQUARE });
    },
  });
  return (
    <SlideInAnimatedBottomTabBarIcon
      ref={icon}
      focused={focused}
      navIconName="navigation-cart-filled"
      navIconFilledName="navigation-cart-filled"
      staticIconColor="text-fixed-light"
      tabBarItemExtras={CartTabBarItemExtras}
    />
  );
}

const MAX_COUNT = 99;

export function CartTabBarItemExtras() {
  const count = Math.min(MAX_COUNT, cartProductsCount.value);
  const look = count > 10 ? { fontSize: 9, left: 1.5 } : { fontSize: 10, left: 1 };
  return (
    // It grows with the icon that it stands on.
    <SlidingText text={String(count)} color="text-fixed-brand" maxFontSizeMultiplier={1} style={look} />
  );
}
