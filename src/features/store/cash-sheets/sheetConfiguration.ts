import type { TovoCashSheetType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import type { MoneyV2 } from "@/core/money";
import type { BoostedOffer } from "@/features/feed/types";
import type { ExpirationReminder } from "@/shop/rewards/expirations";

interface Common {
  /** The page that it opens on. */
  pageType: PageType;
  rezeId: string;
  rezeName: string;
}

export interface OfferSheet extends Common {
  tovoCashSheetType:
    | typeof TovoCashSheetType.IndividualOfferNoCTA
    | typeof TovoCashSheetType.IndividualOfferWithCTAToReze;
  campaign: BoostedOffer | null | undefined;
  /** The user has come to spend what a voucher gave them. */
  isVoucherRedemption?: boolean;
}

interface CashBackSheet extends Common {
  tovoCashSheetType: typeof TovoCashSheetType.CashBack;
  /** In percent. */
  rate: string | undefined;
  /** Of the order that counts. */
  limit: MoneyV2 | undefined;
}

interface SpendableCashSheet extends Common {
  tovoCashSheetType: typeof TovoCashSheetType.IndividualStoreVoucherContextNoOffer;
  availableTovoCash: MoneyV2 | undefined;
  expirationReminderSummary?: ExpirationReminder;
}

/** A sheet about the cash that one store gives or takes. */
export type TovoCashSheetConfiguration = OfferSheet | CashBackSheet | SpendableCashSheet;
