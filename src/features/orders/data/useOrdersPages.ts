import { NetworkStatus } from "@apollo/client";
import { computed } from "@preact/signals-react";
import { useActions, useConst } from "@/core/state/hooks";
import { showQueryError } from "@/network/hooks/showQueryError";
import { updatePaginatedQuery } from "@/network/hooks/updatePaginatedQuery";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useAuthentication } from "@/network/session/authentication";
import {
  DeliveriesOrdersListFilteredDocument,
  type DeliveriesOrdersListFilteredQuery,
  type DeliveriesOrdersListFilteredQueryVariables,
} from "./ordersList.generated";

export const QUERY_PAGE_SIZE = 10;

export type ListedNode = NonNullable<
  DeliveriesOrdersListFilteredQuery["deliveriesOrdersList"]
>["nodes"][number];

export const keyOfNode = ({ __typename, id }: Pick<ListedNode, "__typename" | "id">) => `${__typename}:${id}`;

/** By default all that the user has not archived. */
type Wanted = Pick<DeliveriesOrdersListFilteredQueryVariables, "archived" | "past" | "searchQuery">;

export const createQueryVariables = (after?: string | null, wanted?: Wanted) => ({
  pageSize: QUERY_PAGE_SIZE,
  after,
  archived: false,
  ...wanted,
});

interface Options {
  skip?: boolean;
  fetchPolicy?: "cache-and-network" | "network-only";
}

/** The user's orders and packages of one kind, the newest first, page by page. */
export function useOrdersPages(
  wanted?: Wanted,
  { skip = false, fetchPolicy = "cache-and-network" }: Options = {},
) {
  const { isLoggedIn } = useAuthentication();
  const query = useQuerySignal(DeliveriesOrdersListFilteredDocument, {
    variables: createQueryVariables(undefined, wanted),
    skip: skip || !isLoggedIn.value,
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    // The screen shows the failure while it has nothing else.
    useDefaultErrorHandling: false,
  });
  const state = useConst(() => {
    const list = computed(() => query.data.value?.deliveriesOrdersList);
    return {
      list,
      nodes: computed((): readonly ListedNode[] => list.value?.nodes ?? []),
      hasNextPage: computed(() => list.value?.pageInfo.hasNextPage ?? false),
      refreshing: computed(() => query.networkStatus.value === NetworkStatus.refetch),
      /** There is nothing to show, and why. */
      hasFailed: computed(() => !!query.error.value && !query.interactive.value),
    };
  });
  const { send } = useActions(() => ({
    async fetchMore() {
      const pageInfo = state.list.peek()?.pageInfo;
      if (!pageInfo?.hasNextPage || query.networkStatus.peek() < NetworkStatus.ready) return;
      await query
        .fetchMore({
          variables: createQueryVariables(pageInfo.endCursor, wanted),
          updateQuery: updatePaginatedQuery("deliveriesOrdersList"),
        })
        .catch(showQueryError);
    },
    /** For a user who pulls the list: says when that fails. */
    async refresh() {
      await query.refetch().catch(showQueryError);
    },
  }));
  return { ...state, ...send, query, interactive: query.interactive };
}
