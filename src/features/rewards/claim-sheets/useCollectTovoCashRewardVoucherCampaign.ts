import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useSharedState } from "@/core/state/sharedState";
import { type CampaignToCollect, type CollectingStatus, collectCampaign } from "./collectCampaign";

/** Claims campaigns, and tells how far the claim of this one is, wherever it was begun. */
export function useCollectTovoCashRewardVoucherCampaign(handle: string) {
  const client = useApolloClient();
  const { value, setValue } = useSharedState("tovoCashCollectedState", undefined);
  return {
    collectTovoCashRewardVoucherCampaign: useCallback(
      (campaign: CampaignToCollect) => collectCampaign(client, campaign),
      [client],
    ),
    collectingStatus: value?.handle === handle ? value.status : ("uncollected" satisfies CollectingStatus),
    setCollectingStatus: useCallback(
      (status: CollectingStatus) => setValue({ handle, status }),
      [handle, setValue],
    ),
  };
}
