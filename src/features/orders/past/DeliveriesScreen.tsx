import { useMemo } from "react";
import type { PageType } from "@/core/currentPage/pageType";
import { useReportDuplicateItems } from "@/features/orders/data/useOrdersListSections";
import { keyOfNode, type ListedNode, useOrdersPages } from "@/features/orders/data/useOrdersPages";
import { OrderSectionItem } from "@/features/orders/rows/OrderSectionItem";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { PackagePicture } from "@/shop/orders/PackagePicture";
import { ArchivedDeliveriesViewPlaceholder } from "./ArchivedDeliveriesViewPlaceholder";

interface Props {
  pageType: PageType;
  title: string;
  emptyState: { title: string; description: string };
  /** What the server is asked for. */
  wanted: { archived: boolean } | { past: boolean };
  /** Whether that still holds: an item can change on its own page. Has to stay the same function. */
  isWanted: (node: ListedNode) => boolean;
}

/** One kind of orders and packages that have left the orders tab's list. */
export function DeliveriesScreen({ pageType, title, emptyState, wanted, isWanted }: Props) {
  const pages = useOrdersPages(wanted);
  const nodes = pages.nodes.value;
  const items = useReportDuplicateItems(useMemo(() => nodes.filter(isWanted), [nodes, isWanted]));
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive: pages.query.interactive,
    error: pages.query.error,
  });
  return (
    <PagedListScreen
      screenName={pageType}
      performanceMeasurePropsSignal={measured}
      headerOptions={{ title }}
      data={items}
      keyExtractor={keyOfNode}
      estimatedItemSize={72}
      renderItem={({ item, index }) => (
        <OrderSectionItem item={item} yPos={index} sectionId={pageType} sectionYPos={0} />
      )}
      loading={pages.isLoading.value}
      LoadingComponent={ArchivedDeliveriesViewPlaceholder}
      ListEmptyComponent={
        pages.hasFailed.value ? (
          <QueryErrorView refetch={pages.refresh} />
        ) : (
          <EmptyState
            image={
              <Box paddingBottom="space-16">
                <PackagePicture size={96} borderRadius="radius-20" />
              </Box>
            }
            {...emptyState}
          />
        )
      }
      hasNextPage={pages.hasNextPage.value}
      onEndReached={pages.fetchMore}
      onRefresh={pages.refresh}
      refreshing={pages.refreshing.value}
    />
  );
}
