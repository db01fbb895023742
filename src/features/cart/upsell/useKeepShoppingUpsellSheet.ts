import { EntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { useUpsellReporter } from "./useUpsellReporter";
import { useUpsellSheetWithReporting } from "./useUpsellSheetWithReporting";

/** For who leaves a checkout to look for more. */
export const useKeepShoppingUpsellSheet = () =>
  useUpsellSheetWithReporting(useUpsellReporter(EntityType.Checkout), PageType.Checkout);
