import { useActions } from "@/core/state/hooks";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import {
  ShopsFollowedDocument,
  type ShopsFollowedQueryVariables,
} from "@/shop/store/follow/followedShops.generated";

/** The stores that the user follows, page by page. The caller shows a failure. */
export function useShopsFollowed({
  rezeTabsRichLayout = false,
  ...options
}: ShopsFollowedQueryVariables = {}) {
  const query = useQuerySignal(ShopsFollowedDocument, {
    variables: { rezeTabsRichLayout, ...options },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    useDefaultErrorHandling: false,
  });
  const { send } = useActions(() => ({
    handleEndReached: () => fetchNextPage(query, "shopsFollowed", (after) => ({ after })),
    refetch: () => void query.refetch().catch(showQueryError),
  }));
  const followed = query.data.value?.shopsFollowed;
  return {
    ...send,
    /** Signals, for what the screen reports of its speed. */
    query,
    shops: followed?.nodes ?? none,
    hasMoreShops: followed?.pageInfo.hasNextPage ?? false,
    loading: query.loading.value,
    error: query.error.value,
    networkStatus: query.networkStatus.value,
  };
}

const none: [] = [];
