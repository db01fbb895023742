import { useMemo } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useMutation } from "@/network/hooks/useMutation";
import { ClaimTovoCashCampaignDocument } from "./cashCampaign.generated";

interface Claim {
  /** The campaign wasn't claimed. */
  error?: Error;
  /** For the user, where the server says why. */
  errorMessage?: string;
}

/** Claims the cash of a campaign for the user. Never fails: what went wrong is in the answer. */
export function useClaimTovoCashCampaign() {
  const [claim] = useMutation(ClaimTovoCashCampaignDocument);
  return useMemo(
    () => ({
      async claimCampaign(handle: string): Promise<Claim> {
        try {
          const { data } = await claim({ variables: { handle } });
          const payload = data?.tovoCashRewardVoucherCampaignClaim;
          const refusal = payload?.userErrors[0]?.message;
          if (payload && refusal === undefined) return {};
          return { error: new Error("The campaign can't be claimed"), errorMessage: refusal || undefined };
        } catch (cause) {
          const error = new Error("Claiming a cash campaign failed", { cause });
          bugsnag.error(error);
          return { error };
        }
      },
    }),
    [claim],
  );
}
