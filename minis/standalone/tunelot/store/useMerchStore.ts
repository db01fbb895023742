import {
  useMinisQuery,
  useProductSearch,
  useTovoActions,
  useTovoActionsPaginatedDataFetching,
} from "@app/minis-sdk";
import { TunelotMerchStoreDocument } from "./merchStore.generated";

/** How many products the store's card shows. */
const FEATURED = 4;

/** The store that sells what is found first for an artist, with some of its products. */
export function useMerchStore(artistName: string) {
  // As the artist's banner asks: mostly the answer is there.
  const found = useProductSearch({ query: artistName, first: 3 });
  const id = found.products?.[0]?.reze?.id ?? "";
  const store = useMinisQuery(TunelotMerchStoreDocument, { variables: { id }, skip: !id });
  const { searchProductsByReze } = useTovoActions();
  const featured = useTovoActionsPaginatedDataFetching(
    searchProductsByReze,
    { rezeId: id, first: FEATURED },
    { skip: !id, hook: "useMerchStore" },
  );
  const failed = [found, store].find(({ error }) => error);
  return {
    store: store.data?.reze,
    featuredProducts: featured.data ?? undefined,
    isLoading: found.loading || store.loading || featured.loading,
    hasFailed: failed !== undefined,
    /** For what has failed. */
    refetch: () => void failed?.refetch().catch(() => undefined),
  };
}
