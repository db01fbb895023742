import { useRoute } from "@react-navigation/native";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { keyOfNode } from "@/features/orders/data/useOrdersPages";
import { OrderHistoryRow } from "@/features/orders/history/OrderHistoryItem";
import { DeliveryCardPlaceholder } from "@/features/orders/past/DeliveryCardPlaceholder";
import { DataLoadErrorView } from "@/features/store/page/DataLoadErrorView";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { VStack } from "@/shared/components/layout/Stack";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { EmptyOrderHistoryView } from "./EmptyOrderHistoryView";
import { OrdersOrderHistoryDocument } from "./storeOrders.generated";

export interface OrderHistoryParams {
  rezeId: string;
  /** The app has a page of the store. */
  storeEligible: boolean;
}

const PAGE_SIZE = 10;

/** What the user has ordered from one store. */
export function OrderHistoryScreen() {
  const { rezeId, storeEligible } = useRoute().params as OrderHistoryParams;
  const query = useQuerySignal(OrdersOrderHistoryDocument, {
    variables: { id: rezeId, first: PAGE_SIZE },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // The screen shows the failure while it has nothing else.
    useDefaultErrorHandling: false,
  });
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive: query.interactive,
    error: query.error,
    variant: "reactive_screen",
  });
  const reze = query.data.value?.reze;
  const orders = reze?.orders;
  const hasFailed = !!query.error.value && !orders;
  const refetch = () => void query.refetch().catch(showQueryError);
  return (
    <PagedListScreen
      useGutters
      screenName={PageType.OrderHistory}
      performanceMeasurePropsSignal={measured}
      headerOptions={{ title: t("Store.OrderHistory.Title") }}
      data={orders?.nodes ?? []}
      keyExtractor={keyOfNode}
      estimatedItemSize={96}
      renderItem={({ item, index }) => <OrderHistoryRow item={item} index={index} />}
      contentContainerStyle={{ paddingTop: 12 }}
      loading={query.loading.value && !orders}
      LoadingComponent={OrderHistoryPlaceholder}
      ListEmptyComponent={
        hasFailed ? (
          <DataLoadErrorView onPress={refetch} />
        ) : (
          <EmptyOrderHistoryView
            websiteUrl={reze?.websiteUrl}
            storeEligible={storeEligible}
            rezeName={reze?.name ?? ""}
            rezeId={rezeId}
            isRezeReferral={reze?.referral ?? false}
          />
        )
      }
      hasNextPage={!!orders?.pageInfo.hasNextPage && !query.error.value}
      onEndReached={() => fetchNextPage(query, "reze.orders", (after) => ({ after }))}
    />
  );
}

const CARDS = [...Array(12).keys()];

const OrderHistoryPlaceholder = () => (
  <FullScreenPlaceholder>
    <VStack gap="space-16" paddingVertical="space-8">
      {CARDS.map((card) => (
        <DeliveryCardPlaceholder key={card} />
      ))}
    </VStack>
  </FullScreenPlaceholder>
);
