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

  /** Gives the line that didn't get there, and whether the store has said so. */
  async function addAll(): Promise<{ line: SelectedVariant; isRefused: boolean } | undefined> {
    const added = [...inCart];
    for (const line of selectedVariants) {
      const { productId, variantId, quantity } = line;
      added.push(line);
      // Before the bundle has earned it, the store refuses the code.
      const discountCodes = code && discountInForce(offer, added) ? [code] : undefined;
      const { error } = await addToCart({ productId, productVariantId: variantId, quantity, discountCodes });
      // Only refusals have a code.
      if (error) return { line, isRefused: error.code !== undefined };
      moveToCart(line);
    }
    startAnew();
  }
  async function press() {
    if (isAdding.current) return;
    isAdding.current = true;
    setLoading(true);
    const failure = await addAll();
    if (failure) {
      const { productGroupId, productId } = failure.line;
      const { title } = getProductsByGroup(productGroupId).find(({ id }) => id === productId) ?? {};
      const message = failure.isRefused
        ? `${title} couldn't be added. Try again, or choose something else.`
        : `No answer for ${title}. It may be in your cart: have a look before you try again.`;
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
