import { useEffect } from "react";
import { FadeIn } from "react-native-reanimated";
import { PageType } from "@/core/currentPage/pageType";
import { keyOfNode, type ListedNode } from "@/features/orders/data/useOrdersPages";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { healthCheck } from "@/observability/metrics";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { OrderHistoryEmpty } from "./OrderHistoryEmpty";
import { OrderHistoryHeader } from "./OrderHistoryHeader";
import { ESTIMATED_ITEM_SIZE, OrderHistoryRow } from "./OrderHistoryItem";
import { OrderHistoryListSkeleton } from "./OrderHistoryListSkeleton";
import { useOrderHistory } from "./useOrderHistory";
import { useOrderHistoryConnectBanner } from "./useOrderHistoryConnectBanner";

const appearing = FadeIn.duration(1000);

/** The server can name an order twice. */
const keyOfRow = (node: ListedNode, index: number) => `${index}:${keyOfNode(node)}`;

/** Everything that the user has ordered, wherever it is now. */
export function OrderHistoryScreenV2() {
  const history = useOrderHistory();
  const { query, hasFailed } = history;
  const nodes = history.nodes.value;
  const banner = useOrderHistoryConnectBanner(query.data.value?.accounts ?? []);
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive: query.interactive,
    error: query.error,
  });
  useEffect(() => healthCheck("order_history_screen"), []);
  return (
    <>
      <TabBarContextSetter searchTargetType="orders_search" />
      <ReanimatedBox flex={1} entering={appearing}>
        <OrderHistoryHeader />
        <PagedListScreen
          useGutters
          screenName={PageType.OrderHistory}
          performanceMeasurePropsSignal={measured}
          data={nodes}
          keyExtractor={keyOfRow}
          estimatedItemSize={ESTIMATED_ITEM_SIZE}
          renderItem={({ item, index }) => <OrderHistoryRow item={item} index={index} />}
          // The empty view asks the same.
          ListHeaderComponent={nodes.length ? banner : undefined}
          loading={history.isLoading.value}
          LoadingComponent={<OrderHistoryListSkeleton count={8} />}
          ListEmptyComponent={
            hasFailed.value ? <QueryErrorView refetch={history.refresh} /> : <OrderHistoryEmpty />
          }
          hasNextPage={history.hasNextPage.value}
          onEndReached={history.fetchMore}
          onEndReachedThreshold={0.1}
          onRefresh={history.refresh}
          refreshing={history.refreshing.value}
        />
      </ReanimatedBox>
    </>
  );
}
