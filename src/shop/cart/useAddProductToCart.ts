import { useMemo } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { Cart } from "@/features/cart/data/cart";
import { useToast } from "@/shared/components/toast/useToast";
import { useCarts } from "./carts";
import { LocalizableError } from "./LocalizableError";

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
  handleShowUpsellProductsPressed?: (shown: { cart: Cart }) => void;
}

/** Puts products into the cart of the store that sells them, from anywhere, and tells the user when that fails. */
export function useAddProductToCart({
  showUpsellOnSuccess,
  handleShowUpsellProductsPressed,
}: AddToCartOptions = {}) {
  const { addToCartWithCartResponse } = useCarts();
  const toast = useToast();
  const { send } = useActions(() => ({
    async onAddToCartPress(product: CartProduct): Promise<void> {
      try {
        const cart = await addToCartWithCartResponse(product);
        if (cart?.warnings.length) toast.showInfo(cart.warnings.join("\n"));
        if (cart && showUpsellOnSuccess) handleShowUpsellProductsPressed?.({ cart });
      } catch (error) {
        produceEventBusEvent("buy_again_add_to_cart_failed");
        if (error instanceof LocalizableError) toast.showError(error.toast);
        else toast.showErrorWithNetworkCheck(t("LocalizedErrorMessage.Default"));
      }
    },
  }));
  return useMemo(() => ({ onAddToCartPress: send.onAddToCartPress }), [send]);
}
