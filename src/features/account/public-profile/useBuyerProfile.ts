import { NetworkStatus } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { PROFILE_LISTS } from "@/features/lists/listQueries";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { refetchPages } from "@/network/hooks/refetchPages";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { BuyerProfileQueryDocument } from "./buyerProfile.generated";

const LISTS = "userProfile.productLists";

/** The first page of a profile. */
export const profileVariables = (handle: string) => ({
  handle,
  first: PROFILE_LISTS.PAGE_SIZE,
  membersFirst: PROFILE_LISTS.COLLABORATORS_FETCH_SIZE,
});

/** What a user shows to others: their name, a few words and lists of products, page by page. */
export function useBuyerProfile(handle: string) {
  const client = useApolloClient();
  const variables = profileVariables(handle);
  const query = useQuerySignal(BuyerProfileQueryDocument, {
    variables,
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // The screen shows the failure.
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventIds: ["favorite_added", "favorite_removed", "leave_product_list"],
    observer: () => void refetchPages(client, BuyerProfileQueryDocument, variables, LISTS),
  });

  const { userProfile, productLists } = query.data.value?.userProfile ?? {};
  const { send } = useActions(() => ({
    fetchMoreProductLists: () => fetchNextPage(query, LISTS, (after) => ({ after })),
    refetch: () => query.refetch().catch(showQueryError),
  }));
  return {
    userProfile: userProfile ?? undefined,
    productLists: productLists?.nodes,
    hasNextPage: productLists?.pageInfo.hasNextPage ?? false,
    /** There is nothing to show yet. */
    isLoading: !userProfile && query.loading.value,
    isRefetching: query.networkStatus.value === NetworkStatus.refetch,
    ...send,
  };
}
