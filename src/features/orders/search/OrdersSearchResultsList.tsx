import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { keyOfNode, type ListedNode } from "@/features/orders/data/useOrdersPages";
import { ArchivedDeliveriesViewPlaceholder } from "@/features/orders/past/ArchivedDeliveriesViewPlaceholder";
import { OrderSectionItem } from "@/features/orders/rows/OrderSectionItem";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import type { FetchNextPage } from "@/navigation/chrome/useNextPage";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { EmptyState } from "@/shared/components/small-views/EmptyState";

interface Props {
  /** What the results belong to. Without it there are none. */
  searchQuery: string;
  deliveries: readonly ListedNode[];
  loading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  hasNextPage: boolean;
  onListEndReached: FetchNextPage;
}

export const OrdersSearchResultsList = ({
  searchQuery,
  deliveries,
  loading,
  hasFailed,
  onRetry,
  hasNextPage,
  onListEndReached,
}: Props) => (
  <PagedListScreen
    screenName={PageType.OrdersList}
    data={deliveries}
    keyExtractor={keyOfNode}
    estimatedItemSize={96}
    renderItem={({ item, index }) => (
      <OrderSectionItem item={item} yPos={index} sectionId="orders_search" sectionYPos={0} />
    )}
    loading={loading}
    LoadingComponent={ArchivedDeliveriesViewPlaceholder}
    ListEmptyComponent={
      hasFailed ? (
        <QueryErrorView refetch={onRetry} />
      ) : (
        <EmptyState
          title={searchQuery ? t("OrdersSearch.NothingFound.Title", { searchQuery }) : undefined}
          description={t(searchQuery ? "OrdersSearch.NothingFound.Description" : "OrdersSearch.Hint")}
        />
      )
    }
    keyboardDismissMode="on-drag"
    hasNextPage={hasNextPage}
    onEndReached={onListEndReached}
  />
);
