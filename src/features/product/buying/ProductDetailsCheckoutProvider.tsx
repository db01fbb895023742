import { createContext, type ReactNode, useContext } from "react";
import { useActions } from "@/core/state/hooks";
import type { Cart } from "@/features/cart/data/cart";
import { useContinueToCheckout } from "@/shop/checkout/useContinueToCheckout";
import { cartReferrers } from "@/shop/checkout/useStartCheckout";
import { useProductUpsell } from "./useProductUpsell";

interface PDPCheckout {
  /** Offers what goes well with a cart. */
  handleShowUpsell: (cart: Cart) => void;
  handleContinueToCheckout: (cart: Cart) => void;
}

const PDPCheckoutProviderContext = createContext<PDPCheckout>({
  handleShowUpsell: () => undefined,
  handleContinueToCheckout: () => undefined,
});

/** Where a cart leads to from the product's page around the caller. */
export const usePDPCheckoutProvider = () => useContext(PDPCheckoutProviderContext);

export function ProductDetailsCheckoutProvider({ children }: { children: ReactNode }) {
  const handleShowUpsell = useProductUpsell();
  const { continueToCheckout } = useContinueToCheckout();
  const { send } = useActions(() => ({
    handleShowUpsell,
    handleContinueToCheckout: (cart: Cart) =>
      void continueToCheckout({ cart, referrer: cartReferrers.snackBar }),
  }));
  return <PDPCheckoutProviderContext value={send}>{children}</PDPCheckoutProviderContext>;
}
