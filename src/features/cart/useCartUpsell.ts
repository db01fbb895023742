import { EntityType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import type { Cart } from "./data/cart";
import { useDefaultCartOfferSheet } from "./upsell/useDefaultCartOfferSheet";
import { useUpsellReporter } from "./upsell/useUpsellReporter";
import { useUpsellSheetWithReporting } from "./upsell/useUpsellSheetWithReporting";

/** What a store offers beside the products in its cart. */
export function useCartUpsell() {
  const showUpsell = useUpsellSheetWithReporting(useUpsellReporter(EntityType.Cart));
  const { showDefaultCartOfferSheet } = useDefaultCartOfferSheet();
  const { send } = useActions(() => ({
    handleShowUpsellProductsPressed: ({ cart }: { cart: Cart }) => showUpsell(cart),
    handleUpsellRowClicked: showDefaultCartOfferSheet,
  }));
  return { actions: send };
}
