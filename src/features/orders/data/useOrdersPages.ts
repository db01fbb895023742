import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useAuthentication } from "@/network/session/authentication";
import {
  DeliveriesOrdersListFilteredDocument,
  type DeliveriesOrdersListFilteredQuery,
  type DeliveriesOrdersListFilteredQueryVariables,
} from "./ordersList.generated";
import { usePagedList } from "./usePagedList";

const QUERY_PAGE_SIZE = 10;

export type ListedNode = NonNullable<
  DeliveriesOrdersListFilteredQuery["deliveriesOrdersList"]
>["nodes"][number];

/** A package can have the id of an order. */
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
  const list = usePagedList(query, "deliveriesOrdersList", {
    sizeVariable: "pageSize",
    nextPage: (after) => createQueryVariables(after, wanted),
  });
  return { ...list, query };
}
