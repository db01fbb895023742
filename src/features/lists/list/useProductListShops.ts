import { useActions } from "@/core/state/hooks";
import type { ListIds } from "@/features/lists/listQueries";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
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
    // A shelf has no end to show an error at.
    fetchMore: () =>
      fetchNextPage(query.observable, "productList.shops", (shopsAfter) => ({ shopsAfter }), {
        onError: showQueryError,
      }),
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
