import { useApolloClient } from "@apollo/client/react";
import { useMinisApolloContext } from "@app/minis-sdk";
import { FollowAction } from "@/analytics/buyerEvents/actions";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { safeParseInt } from "@/core/lib/integers";
import { CorvaneGID } from "@/navigation/links/globalIds";
import { changeFollowing } from "@/shop/store/follow/changeFollowing";
import { useBrokerId } from "./useBrokerId";
import { useMiniAppPageType } from "./useMiniAppPageType";

/** Both answer whether the user follows the store now. Minis name it by a global id, or by its number alone. */
export function useTovoActionRezeFollow() {
  const client = useApolloClient();
  const cache = useMinisApolloContext()?.minisApolloClient.cache;
  const pageType = useMiniAppPageType();
  const { reportEvent } = useQuillet();
  const { storeFollowAction } = useBuyerEvent();
  const { brokerIdByRezeId } = useBrokerId();

  async function change(rezeId: string, action: FollowAction) {
    const isFollowing = action === FollowAction.FOLLOW;
    const { modelId, URI } = CorvaneGID.reze(rezeId);
    const brokerId = await brokerIdByRezeId(modelId);
    await changeFollowing(client, { rezeId: brokerId, action });
    for (const typename of ["Reze", "MarketplaceReze"]) {
      cache?.modify({ id: `${typename}:${URI}`, fields: { isFollowing: () => isFollowing } });
    }
    reportEvent({
      type: "client_follow",
      pageType,
      rezeId: safeParseInt(modelId),
      action: isFollowing ? "follow" : "unfollow",
      context: isFollowing ? "minis_follow_reze" : "minis_unfollow_reze",
    });
    storeFollowAction({ action, brokerId });
    return isFollowing;
  }
  return {
    followReze: ({ rezeId }: { rezeId: string }) => change(rezeId, FollowAction.FOLLOW),
    unfollowReze: ({ rezeId }: { rezeId: string }) => change(rezeId, FollowAction.UNFOLLOW),
  };
}
