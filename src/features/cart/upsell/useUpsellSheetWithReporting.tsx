import { useCurrentPageData } from "@/core/currentPage/context";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import type { Cart } from "@/features/cart/data/cart";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { AddToCartUpsellSheet, UpsellSheetTitle } from "./AddToCartUpsellSheet";
import { cartSheetHeader } from "./cartSheetHeader";
import type { UpsellReporter } from "./useUpsellReporter";

/**
 * Gives the function that opens the sheet with what goes well with a cart. The products that it leads to hear of the
 * page that the user came from, by default the current one.
 */
export function useUpsellSheetWithReporting(reporter: UpsellReporter, referralPageType?: PageType) {
  // Very large text around the products leaves them little room.
  const showSheet = useSheet({ forceMaxHeightToSafeArea: useTextScaleSettings().isAccessibleFontScale });
  const { getPageType } = useCurrentPageData();
  const { send } = useActions(() => ({
    showUpsell(cart: Cart) {
      const pageType = referralPageType ?? getPageType();
      reporter.upsellSheetOpened(cart);
      reporter.upsellOfferViewed?.({ cart, offer: cart.offers?.[0] });
      showSheet(
        (dismiss) => (
          <AddToCartUpsellSheet cart={cart} reporter={reporter} pageType={pageType} dismissSheet={dismiss} />
        ),
        {
          header: { ...cartSheetHeader, title: <UpsellSheetTitle cart={cart} /> },
          onDismiss: () => reporter.upsellSheetClosed(cart),
        },
      );
    },
  }));
  return send.showUpsell;
}
