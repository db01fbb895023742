import { NetworkStatus } from "@apollo/client";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useActions } from "@/core/state/hooks";
import type { DiscoveryProduct } from "@/features/feed/serverTypes";
import { hasPageArrived } from "@/network/hooks/hasPageArrived";
import { useQuery } from "@/network/hooks/useQuery";
import { ProductsSectionDocument } from "./productsSection.generated";

const FIRST_PAGE_SIZE = 50;
const PAGE_SIZE = 10;
const nothing: readonly DiscoveryProduct[] = [];

/** Every product of one section of an older shopping feed, page by page. */
export function useProductsSectionQuery({ sectionId }: { sectionId: string }) {
  const { data, loading, error, networkStatus, observable, fetchMore, refetch } = useQuery(
    ProductsSectionDocument,
    {
      variables: { sectionId, first: FIRST_PAGE_SIZE },
      fetchPolicy: "cache-and-network",
      useDefaultErrorHandling: false,
    },
  );
  const section = data?.shoppingFeedSection;
  const pageInfo = section?.products?.pageInfo;
  const hasNextPage = pageInfo?.hasNextPage ?? false;

  const { send } = useActions(() => ({
    async fetchMore() {
      // The status of this render can be older than a page that has just been asked for.
      const isFetchingMore = observable.getCurrentResult().networkStatus === NetworkStatus.fetchMore;
      if (!hasNextPage || isFetchingMore) return;
      return hasPageArrived(
        fetchMore({
          variables: { sectionId, first: PAGE_SIZE, after: pageInfo?.endCursor },
          updateQuery: updatePaginatedQuery("shoppingFeedSection.products"),
        }),
      );
    },
  }));
  return {
    loading: loading && !data,
    error,
    title: section?.title,
    subtitle: section?.recommendationSource?.label,
    gid: section?.gid,
    allowContentFeedback: section?.allowContentFeedback,
    products: (section?.products?.nodes ?? nothing) as readonly DiscoveryProduct[],
    hasNextPage,
    fetchMore: send.fetchMore,
    refetch,
    isRefetching: networkStatus === NetworkStatus.refetch,
    networkStatus,
  };
}
