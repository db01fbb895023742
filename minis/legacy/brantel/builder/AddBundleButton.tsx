import { Button, useTovoActions } from "@app/minis-legacy-sdk";
import { useRef, useState } from "react";
import { countMissing, discountInForce } from "../price";
import { type SelectedVariant, useMixNMatchData } from "./MixNMatchDataProvider";

/** Puts one line after the other into the cart. After a failure the next press adds only the rest. */
export function AddBundleButton() {
  const { mixNMatchData, selectedVariants, inCart, bundle, moveToCart, startAnew, getProductsByGroup } =
    useMixNMatchData();
  const { addToCart, showErrorToast } = useTovoActions();
  const isAdding = useRef(false);
  const [loading, setLoading] = useState(false);
  if (!mixNMatchData) return null;
  const { offer, code } = mixNMatchData;

  /** Answers the line that the store refused. */
  async function addAll(): Promise<SelectedVariant | undefined> {
    const added = [...inCart];
    for (const line of selectedVariants) {
      const { productId, variantId, quantity } = line;
      added.push(line);
      // Before the bundle has earned it, the store refuses the code.
      const discountCodes = code && discountInForce(offer, added) ? [code] : undefined;
      const { ok } = await addToCart({ productId, productVariantId: variantId, quantity, discountCodes });
      if (!ok) return line;
      moveToCart(line);
    }
    startAnew();
  }
  async function press() {
    if (isAdding.current) return;
    isAdding.current = true;
    setLoading(true);
    const refused = await addAll();
    if (refused) {
      const { title } =
        getProductsByGroup(refused.productGroupId).find(({ id }) => id === refused.productId) ?? {};
      const message = `${title} couldn't be added. Try again, or choose something else.`;
      void showErrorToast({ message });
    }
    isAdding.current = false;
    setLoading(false);
  }

  return (
    <Button
      size="l"
      text="Add bundle to cart"
      disabled={selectedVariants.length === 0 || countMissing(offer, bundle) > 0}
      loading={loading}
      onPress={() => void press()}
    />
  );
}
