import type { ApolloClient } from "@apollo/client";
import { Eligibility } from "@app/schema";
import { produceEventBusEvent } from "@/core/eventBus";
import { type LastTry, makeChange } from "@/network/changes/makeChange";
import { observeUser } from "@/network/session/userObservers";
import {
  ClaimTovoCashCampaignDocument,
  type ClaimTovoCashCampaignMutation,
  TovoCashCampaignEligibilityDocument,
} from "./cashCampaign.generated";

interface Claim {
  handle: string;
  voucherCode?: string;
}

export type CampaignClaim = ClaimTovoCashCampaignMutation["tovoCashRewardVoucherCampaignClaim"];

/** Of a voucher whose cash is in the balance. */
export const COMPLETED = "completed";

// By the campaign's handle.
const underWay = new Map<string, Promise<CampaignClaim>>();
const lastTries = new Map<string, LastTry<CampaignClaim>>();
observeUser({
  onLeave() {
    underWay.clear();
    lastTries.clear();
  },
});

/**
 * Claims a campaign's cash, one claim at a time: a second caller joins the first, since a second answer would be "already
 * claimed". Gives what the server says, which can be a refusal. Rejects when nobody knows what became of the claim; if
 * it turns out later that it worked, "tovo_cash_campaign_claimed" tells.
 */
export function claimCampaign(client: ApolloClient, claim: Claim): Promise<CampaignClaim> {
  const { handle } = claim;
  const known = underWay.get(handle);
  if (known) return known;
  const running = submit(client, claim).finally(() => {
    if (underWay.get(handle) === running) underWay.delete(handle);
  });
  underWay.set(handle, running);
  return running;
}

function submit(client: ApolloClient, { handle, voucherCode }: Claim) {
  const last = lastTries.get(handle) ?? {};
  lastTries.set(handle, last);
  const variables = { handle, voucherCode };
  const question = {
    query: TovoCashCampaignEligibilityDocument,
    variables,
    fetchPolicy: "no-cache",
  } as const;
  // Who has it already gets nothing by this claim.
  let couldBeClaimed = false;
  return makeChange(client, {
    async send(): Promise<CampaignClaim> {
      const { data: before } = await client.query(question);
      couldBeClaimed = !isClaimed(before?.tovoCashRewardVoucherCampaign);
      const { data } = await client.mutate({ mutation: ClaimTovoCashCampaignDocument, variables });
      return data?.tovoCashRewardVoucherCampaignClaim ?? null;
    },
    question,
    find({ tovoCashRewardVoucherCampaign: campaign }) {
      if (!couldBeClaimed || !isClaimed(campaign)) return undefined;
      return {
        rewardVoucher: { status: COMPLETED, amount: campaign?.knownVoucherAmount ?? null },
        userAvailableBalance: null,
        userErrors: [],
      };
    },
    once: { wish: handle, last },
    onLate: (claim) =>
      produceEventBusEvent("tovo_cash_campaign_claimed", {
        handle,
        voucherCode,
        claimedAmount: claim?.rewardVoucher?.amount ?? undefined,
      }),
  });
}

const isClaimed = (campaign: { eligibility: Eligibility | null } | null | undefined) =>
  campaign?.eligibility === Eligibility.NOT_ELIGIBLE_ALREADY_CLAIMED;
