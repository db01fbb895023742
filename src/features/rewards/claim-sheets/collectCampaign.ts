import type { ApolloClient } from "@apollo/client";
import type { Eligibility } from "@app/schema";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { withIntentionalDelay } from "@/core/lib/withIntentionalDelay";
import type { MoneyV2 } from "@/core/money";
import { sharedSlot } from "@/core/state/sharedState";
import { graphQLErrorsOf } from "@/network/errors";
import { type CampaignClaim, COMPLETED, claimCampaign } from "@/shop/rewards/claimCampaign";
import { UNANSWERED } from "@/shop/rewards/claimErrors";
import { refreshCash } from "@/shop/rewards/refreshCash";

export type CollectingStatus = "uncollected" | "collecting" | "collected";

declare module "@/core/state/sharedState" {
  interface SharedSlots {
    /** The campaign that was claimed last: the next one can be claimed all the same. */
    tovoCashCollectedState: { handle: string; status: CollectingStatus } | undefined;
  }
}

const state = sharedSlot("tovoCashCollectedState", undefined);

export interface CampaignToCollect {
  handle: string;
  voucherCode?: string;
  /** So long it takes at least when it succeeds, in milliseconds. */
  delay?: number;
  /** Leaves the status that everybody sees. */
  ignoreStatus?: boolean;
}

export interface Collection {
  rewardVoucher?: NonNullable<CampaignClaim>["rewardVoucher"];
  availableBalance?: MoneyV2 | null;
  /** Set when the cash didn't come. */
  error?: string;
  errorCode?: string | null;
  eligibility?: Eligibility | null;
}

/** Claims a campaign's cash and announces how that went. Never fails: what went wrong is in the answer. */
export async function collectCampaign(
  client: ApolloClient,
  { handle, voucherCode, delay = 0, ignoreStatus = false }: CampaignToCollect,
): Promise<Collection> {
  const setStatus = (status: CollectingStatus) => {
    if (!ignoreStatus) state.value = { handle, status };
  };
  const fail = (canRetry: boolean) => {
    setStatus("uncollected");
    produceEventBusEvent("tovo_cash_campaign_claim_failure", { handle, voucherCode, canRetry });
  };

  setStatus("collecting");
  produceEventBusEvent("tovo_cash_campaign_claim_start");
  try {
    const claim = await withIntentionalDelay(claimCampaign, { delay })(client, { handle, voucherCode });
    const { rewardVoucher, userAvailableBalance: availableBalance } = claim ?? {};
    const [refusal] = claim?.userErrors ?? [];
    if (refusal) {
      fail(false);
      const { message, code, eligibility } = refusal;
      return { rewardVoucher, availableBalance, error: message, errorCode: code, eligibility };
    }
    if (rewardVoucher?.status !== COMPLETED) {
      fail(true);
      return { error: t("TovoCash.Collect.Error.Message") };
    }
    setStatus("collected");
    produceEventBusEvent("tovo_cash_campaign_claimed", {
      handle,
      voucherCode,
      claimedAmount: rewardVoucher.amount ?? undefined,
      newBalance: availableBalance ?? undefined,
    });
    void refreshCash(client, availableBalance ?? undefined);
    return { rewardVoucher, availableBalance };
  } catch (error) {
    bugsnag.warn(error);
    fail(true);
    const isAnswered = graphQLErrorsOf(error).length > 0;
    return { error: t("TovoCash.Collect.Error.Message"), errorCode: isAnswered ? undefined : UNANSWERED };
  }
}

/** Why the cash didn't come, as `getClaimErrorTranslations` takes it; nothing when it came. */
export const refusalOf = ({ error, errorCode, eligibility }: Collection) =>
  error === undefined ? undefined : (eligibility ?? errorCode ?? "REWARD_COMPLETION_ERROR");
