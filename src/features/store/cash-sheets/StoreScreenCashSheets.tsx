import { useRoute } from "@react-navigation/native";
import { TovoCashSheetType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { tovoCashIncentiveDataTransformer } from "@/features/store/cash-offer/cashAnnouncements";
import { useStoreScreenContext } from "@/features/store/page/context";
import { expirationReminderSummary } from "@/shop/rewards/expirations";
import { useTovoCashExtraInfo } from "@/shop/rewards/useTovoCashBalance";
import { useTovoCashIncentive } from "./useTovoCashIncentive";
import { useTovoCashSheet } from "./useTovoCashSheet";

interface Params {
  showTovoCashStoreOfferSheet?: boolean;
  /** The user has come to spend what a voucher gave them. */
  showTovoCashSpendableInfo?: boolean;
}

const automatically = { showAutomaticallyWhenReady: true };

/** The sheets about the store's cash, for who opens its page by a link that asks for one. It draws nothing itself. */
export function StoreScreenCashSheets() {
  const { params } = useRoute() as { params?: Params };
  // That one tells of the store's offer, too.
  if (params?.showTovoCashSpendableInfo) return <SpendableCashSheet />;
  return params?.showTovoCashStoreOfferSheet ? <OfferIntroSheet /> : null;
}

function useStoreOfSheet() {
  const { rezeId, reze } = useStoreScreenContext();
  return {
    pageType: PageType.Store,
    rezeId,
    rezeName: reze.value?.name || t("Boosts.BoostedShops.StoreOfferIntroSheet.ThisStore"),
  };
}

function OfferIntroSheet() {
  const store = useStoreOfSheet();
  const { cashOffer } = useStoreScreenContext();
  const campaign = tovoCashIncentiveDataTransformer(cashOffer.value).incentive?.boosted;
  const tovoCashSheetType = TovoCashSheetType.IndividualOfferNoCTA;
  useTovoCashSheet({ ...store, tovoCashSheetType, campaign }, automatically);
  return null;
}

function SpendableCashSheet() {
  const store = useStoreOfSheet();
  const { incentive, availableTovoCash, ...answer } = useTovoCashIncentive(store);
  const rezeName = answer.rezeName || store.rezeName;
  const { tovoCashExpirations: expirations = [] } = useTovoCashExtraInfo();
  const campaign = incentive?.boosted;
  useTovoCashSheet(
    // Some offers hide their amount.
    campaign?.formattedBoostedCash
      ? {
          ...store,
          rezeName,
          tovoCashSheetType: TovoCashSheetType.IndividualOfferNoCTA,
          campaign,
          isVoucherRedemption: true,
        }
      : {
          ...store,
          rezeName,
          tovoCashSheetType: TovoCashSheetType.IndividualStoreVoucherContextNoOffer,
          availableTovoCash,
          expirationReminderSummary: expirationReminderSummary({ expirations, now: new Date() }),
        },
    automatically,
  );
  return null;
}
