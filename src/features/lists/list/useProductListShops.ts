import { NetworkStatus } from "@apollo/client";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useActions } from "@/core/state/hooks";
import type { ListIds } from "@/features/lists/listQueries";
import { hasPageArrived } from "@/network/hooks/hasPageArrived";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuery } from "@/network/hooks/useQuery";
import { useAuthentication } from "@/network/session/authentication";
import { ProductListShopsDocument, type ProductListShopsQuery } from "./listShops.generated";

type Shops = NonNullable<NonNullable<ProductListShopsQuery["productList"]>["shops"]>["nodes"];
export type ListShop = Shops[number];

const none: Shops = [];

/** The stores whose products a list holds. */
export function useProductListShops({ listId, publicListId, numShops }: ListIds & { numShops: number }) {
  const { isLoggedIn } = useAuthentication();
  const query = useQuery(ProductListShopsDocument, {
    variables: {
      ...(listId ? { listId } : publicListId && { publicId: publicListId }),
      shopsFirst: numShops,
    },
    skip: !isLoggedIn.value,
    // Products have come and gone since.
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    useDefaultErrorHandling: false,
  });
  const { nodes = none, pageInfo } = query.data?.productList?.shops ?? {};
  const { send } = useActions(() => ({
    async fetchMore() {
      if (!pageInfo?.hasNextPage || query.networkStatus === NetworkStatus.fetchMore) return;
      return hasPageArrived(
        query.fetchMore({
          variables: { shopsFirst: numShops, shopsAfter: pageInfo.endCursor },
          updateQuery: updatePaginatedQuery("productList.shops"),
        }),
        // A shelf has no end to show it at.
        showQueryError,
      );
    },
    refetch: () => void query.refetch().catch(showQueryError),
  }));
  return {
    shops: nodes,
    hasNextPage: pageInfo?.hasNextPage ?? false,
    isLoading: !query.data && !query.error,
    error: query.error,
    ...send,
  };
}
