import { useMemo } from "react";
import { useToast } from "@/shared/components/toast/useToast";

export interface CartProduct {
  /** Of the store that sells it. */
  brokerId: string;
  variantId: string;
  variantImageUrl?: string | null;
  /** Default 1. */
  quantity?: number;
  discountCodes?: readonly string[];
}

export interface AddToCartOptions {
  /** Offers more products from the store once this one is in the cart. */
  showUpsellOnSuccess?: boolean;
  /** Opens that offer. */
  handleShowUpsellProductsPressed?: (shown: { cart: { id: string } }) => void;
}

/** Puts products into the cart of the store that sells them, from anywhere, and tells the user when that fails. */
// TODO(carts): adds nothing yet.
export function useAddProductToCart(_options?: AddToCartOptions) {
  const { showError } = useToast();
  return useMemo(() => ({ onAddToCartPress: (_product: CartProduct): void => showError() }), [showError]);
}
