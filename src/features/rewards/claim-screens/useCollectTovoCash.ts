import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { withIntentionalDelay } from "@/core/lib/withIntentionalDelay";
import { useActions } from "@/core/state/hooks";
import { graphQLErrorsOf } from "@/network/errors";
import { COMPLETED } from "@/shop/rewards/claimCampaign";
import { UNANSWERED } from "@/shop/rewards/claimErrors";
import { refreshCash } from "@/shop/rewards/refreshCash";
import type { CollectingStatus } from "../claim-sheets/collectCampaign";
import { TovoCashVoucherClaimDocument } from "./voucherClaim.generated";

interface Voucher {
  voucherCode: string;
  /** So long it takes at least when the server answers, in milliseconds. */
  delay?: number;
}

const FAILED = "REWARD_COMPLETION_ERROR";

/** Adds a voucher's cash to the user's. Its function answers why not, and nothing when the cash has come. */
export function useCollectTovoCash() {
  const client = useApolloClient();
  const [collectionStatus, setCollectionStatus] = useState<CollectingStatus>("uncollected");
  const running = useRef<Promise<string | undefined>>(undefined);

  const { send } = useActions(() => ({
    async claim({ voucherCode, delay = 0 }: Voucher): Promise<string | undefined> {
      const claim = () =>
        client.mutate({ mutation: TovoCashVoucherClaimDocument, variables: { voucherCode } });
      try {
        const { data } = await withIntentionalDelay(claim, { delay })();
        const { rewardVoucher, userErrors = [] } = data?.tovoCashVoucherClaim ?? {};
        if (userErrors[0]) return userErrors[0].code ?? FAILED;
        return rewardVoucher?.status === COMPLETED ? undefined : FAILED;
      } catch (error) {
        return graphQLErrorsOf(error).length ? FAILED : UNANSWERED;
      }
    },
    async collectOnce(voucher: Voucher): Promise<string | undefined> {
      setCollectionStatus("collecting");
      const error = await send.claim(voucher);
      running.current = undefined;
      setCollectionStatus(error === undefined ? "collected" : "uncollected");
      if (error === undefined) produceEventBusEvent("tovo_cash_collected");
      // The cash can have come all the same, when an answer got lost.
      else void refreshCash(client);
      return error;
    },
    /** A second press takes part in the first. */
    collectTovoCash(voucher: Voucher): Promise<string | undefined> {
      running.current ??= send.collectOnce(voucher);
      return running.current;
    },
  }));
  return { collectTovoCash: send.collectTovoCash, collectionStatus };
}
