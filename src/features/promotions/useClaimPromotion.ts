import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import { openUrl } from "@/navigation/links/openUrl";
import { useDynamicHeightsEnabled } from "@/navigation/tabs/switches";
import { refetchShown } from "@/network/hooks/refetchShown";
import { log } from "@/observability/metrics";
import { useToast } from "@/shared/components/toast/useToast";
import { claimCampaign } from "@/shop/rewards/claimCampaign";
import { refreshCash } from "@/shop/rewards/refreshCash";
import { usePromotionClaimErrorSheet } from "./usePromotionSheets";

interface Claim {
  /** Its handle, which is that of the campaign that pays. */
  promotionId: string;
  /** A path in the app that opens meanwhile. */
  destination?: string;
}

/** By their promotions: a second press waits for what the first one brings, and the user reads that once. */
const underWay = new Map<string, Promise<void>>();

/** Gives what claims a promotion's cash and tells the user how that went. It never rejects. */
export function useClaimPromotion() {
  const client = useApolloClient();
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const showRefusal = usePromotionClaimErrorSheet();
  const { showInfo, showErrorWithNetworkCheck } = useToast();

  const { send } = useActions(() => {
    async function claim(promotionId: string) {
      produceEventBusEvent("promotions_claim_start");
      try {
        const answer = await claimCampaign(client, { handle: promotionId });
        refetchShown(client, "PromotionsScreenHeader", "PromotionsInlineContent");
        if (!answer) throw new Error("The server said nothing");
        const [refusal] = answer.userErrors;
        if (refusal) {
          const errorCode = refusal.eligibility ?? refusal.code ?? "REWARD_COMPLETION_ERROR";
          showRefusal({
            promotionId,
            errorCode,
            claimAgain: () => void send.claimPromotion({ promotionId }),
          });
          return produceEventBusEvent("promotions_claim_end", { success: false });
        }
        const award = answer.rewardVoucher?.amount ?? undefined;
        produceEventBusEvent("promotions_claim_end", {
          success: true,
          promotionId,
          ...(award && { award }),
        });
        void refreshCash(client, answer.userAvailableBalance ?? undefined);
        if (dynamicHeightsEnabled) follow(`promotion/details/${encodeURIComponent(promotionId)}`);
        else
          showInfo(award ? t("Promotions.Claimed", { amount: formatMoneyV2(award) }) : t("Promotions.Done"));
      } catch (error) {
        bugsnag.error(new Error("Claiming a promotion failed", { cause: error }));
        showErrorWithNetworkCheck();
        produceEventBusEvent("promotions_claim_end", { success: false });
      }
    }
    return {
      claimPromotion({ promotionId, destination }: Claim): Promise<void> {
        const known = underWay.get(promotionId);
        if (known) return known;
        if (destination) follow(destination);
        const running = claim(promotionId).finally(() => underWay.delete(promotionId));
        underWay.set(promotionId, running);
        return running;
      },
    };
  });
  return send.claimPromotion;
}

/** Opens a path in the app. Nobody waits for it. */
function follow(path: string) {
  const url = `brisko://${path}`;
  openUrl({ url }).catch((error) => log(error, { url }));
}
