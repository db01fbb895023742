import { NetworkStatus } from "@apollo/client";
import { useActions } from "@/core/state/hooks";
import type { DiscoveryProduct } from "@/features/feed/serverTypes";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { useQuery } from "@/network/hooks/useQuery";
import { ProductsSectionDocument } from "./productsSection.generated";

const FIRST_PAGE_SIZE = 50;
const PAGE_SIZE = 10;
const nothing: readonly DiscoveryProduct[] = [];

/** Every product of one section of an older shopping feed, page by page. */
export function useProductsSectionQuery({ sectionId }: { sectionId: string }) {
  const { data, loading, error, networkStatus, observable, refetch } = useQuery(ProductsSectionDocument, {
    variables: { sectionId, first: FIRST_PAGE_SIZE },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  const section = data?.shoppingFeedSection;

  const { send } = useActions(() => ({
    fetchMore: () =>
      fetchNextPage(observable, "shoppingFeedSection.products", (after) => ({ first: PAGE_SIZE, after })),
  }));
  return {
    loading: loading && !data,
    error,
    title: section?.title,
    subtitle: section?.recommendationSource?.label,
    gid: section?.gid,
    allowContentFeedback: section?.allowContentFeedback,
    products: (section?.products?.nodes ?? nothing) as readonly DiscoveryProduct[],
    hasNextPage: section?.products?.pageInfo.hasNextPage ?? false,
    fetchMore: send.fetchMore,
    refetch,
    isRefetching: networkStatus === NetworkStatus.refetch,
    networkStatus,
  };
}
