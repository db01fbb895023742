import { useState } from "react";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { safeParseInt } from "@/core/lib/integers";
import { parseValue } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import { useToast } from "@/shared/components/toast/useToast";
import { LocalizableError } from "@/shop/cart/LocalizableError";
import { useStoreCheckoutMethod } from "@/shop/checkout/useCheckoutMethod";
import { useCheckoutReporting } from "@/shop/checkout/useCheckoutReporting";
import { useStartCheckout } from "@/shop/checkout/useStartCheckout";
import type { BoughtFromFragment, OrderPageLineItemFragment } from "./orderContents.generated";

/** Leads from something bought to the checkout of one more. Without a store nothing can be bought. */
export function useBuyAgain(item: OrderPageLineItemFragment, reze: BoughtFromFragment | null | undefined) {
  const { startWithLineItems } = useStartCheckout();
  const { reportCheckoutCreated } = useCheckoutReporting();
  const toast = useToast();
  const [isStarting, setStarting] = useState(false);
  const { corvaneVariantId: variantId, corvaneProductId, discoveryProduct, unitPrice } = item;
  // A product without a page is sold no more.
  const isSold = !!variantId && !!discoveryProduct;
  const query = useStoreCheckoutMethod(isSold ? reze?.id : undefined);
  const method = query.data.value?.checkoutMethod;

  const { send } = useActions(() => ({
    async buyAgain() {
      if (!variantId || !reze) return;
      setStarting(true);
      const product = {
        productId: safeParseInt(corvaneProductId),
        productVariantId: extractIdFromGID(variantId),
        variantPrice: unitPrice && parseValue(unitPrice.amount),
        currency: unitPrice?.currencyCode,
        quantity: 1,
      };
      const sale = { corvaneId: reze.corvaneId, products: [product] };
      try {
        await startWithLineItems({
          rezeId: reze.id,
          rezeName: reze.name,
          ...sale,
          referrer: "buy_again",
          lineItems: [{ variantId, quantity: 1 }],
          method,
          onCreated: (checkout, known) =>
            reportCheckoutCreated({
              checkout,
              method: known,
              brokerId: reze.id,
              checkoutType: "buy_again",
              ...sale,
            }),
        });
      } catch (error) {
        if (error instanceof LocalizableError) toast.showError(error.toast);
        else toast.showErrorWithNetworkCheck();
      } finally {
        setStarting(false);
      }
    },
  }));
  return {
    canBuyAgain: isSold && !!method,
    isLoading: isSold && !!reze && !method && query.loading.value,
    isStarting,
    buyAgain: send.buyAgain,
  };
}
