import { useState } from "react";
import { AddToBagButton } from "@/shop/cart/AddToBagButton";
import {
  type AddToCartOptions,
  type CartProduct,
  useAddProductToCart,
} from "@/shop/cart/useAddProductToCart";

interface Props extends CartProduct, AddToCartOptions {
  /** "floating" lies on pictures and lets them through. */
  iconVariant?: "solid" | "floating";
  accessibilityLabel?: string;
}

export function ProductAddToCartButton({
  iconVariant = "solid",
  accessibilityLabel,
  showUpsellOnSuccess,
  handleShowUpsellProductsPressed,
  ...product
}: Props) {
  const { onAddToCartPress } = useAddProductToCart({ showUpsellOnSuccess, handleShowUpsellProductsPressed });
  const [isAdding, setAdding] = useState(false);
  const add = async () => {
    setAdding(true);
    await onAddToCartPress(product);
    setAdding(false);
  };
  return (
    <AddToBagButton
      size="m"
      // A hasty second press would add another one.
      loading={isAdding}
      iconVariant={iconVariant}
      accessibilityLabel={accessibilityLabel}
      onPress={() => void add()}
    />
  );
}
