import { AddToBagButton } from "@/features/cart/AddToBagButton";
import {
  type AddToCartOptions,
  type CartProduct,
  useAddProductToCart,
} from "@/features/cart/useAddProductToCart";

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
  return (
    <AddToBagButton
      size="m"
      iconVariant={iconVariant}
      accessibilityLabel={accessibilityLabel}
      onPress={() => onAddToCartPress(product)}
    />
  );
}
