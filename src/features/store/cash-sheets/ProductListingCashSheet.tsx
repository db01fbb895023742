import { TovoCashSheetType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useTovoCashIncentive } from "./useTovoCashIncentive";
import { useTovoCashSheet } from "./useTovoCashSheet";

/** Opens the sheet about the store's offer over its products. */
export function ProductListingCashSheet({ rezeId }: { rezeId: string }) {
  const { incentive, rezeName } = useTovoCashIncentive({ rezeId });
  useTovoCashSheet(
    {
      tovoCashSheetType: TovoCashSheetType.IndividualOfferNoCTA,
      pageType: PageType.ProductListing,
      rezeId,
      rezeName: rezeName || t("Boosts.BoostedShops.StoreOfferIntroSheet.ThisStore"),
      campaign: incentive?.boosted,
    },
    { showAutomaticallyWhenReady: true },
  );
  return null;
}
