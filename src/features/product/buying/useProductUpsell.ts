import { PageType } from "@/core/currentPage/pageType";
import { useConst } from "@/core/state/hooks";
import type { UpsellReporter } from "@/features/cart/upsell/useUpsellReporter";
import { useUpsellSheetWithReporting } from "@/features/cart/upsell/useUpsellSheetWithReporting";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";

/** Gives the function that shows what goes well with a cart, from a product's page. */
export function useProductUpsell() {
  const page = useProductDetailsReportingProvider();
  const reporter = useConst(
    (): UpsellReporter => ({
      upsellSheetOpened: () => page.upsellSheetOpened(),
      upsellSheetClosed: () => page.upsellSheetClosed(),
      upsellOfferViewed: (seen) => page.upsellOfferViewed(seen),
      upsellRecommendationViewed: (event) => page.upsellRecommendationViewed(event),
      upsellRecommendationPressed: (event) => page.upsellRecommendationPressed(event),
      upsellNavigateToCheckoutPressed: ({ id }) => page.upsellNavigateToCheckoutPressed(id),
      upsellCartInfoRowPressed: ({ id }) => page.upsellCartInfoRowPressed(id),
    }),
  );
  return useUpsellSheetWithReporting(reporter, PageType.Product);
}
