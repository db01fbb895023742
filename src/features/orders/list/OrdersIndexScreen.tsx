import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import { useConnectEmailBanner } from "@/features/order-import/connect/useConnectEmailBanner";
import {
  type ListedNode,
  useDeliveriesOrdersListFilteredQuery,
} from "@/features/orders/data/useDeliveriesOrdersListFilteredQuery";
import { useOrdersListSections } from "@/features/orders/data/useOrdersListSections";
import { OrderSectionItem } from "@/features/orders/rows/OrderSectionItem";
import { UpcomingPaymentsSection } from "@/features/pay/upcoming/UpcomingPaymentsSection";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Text } from "@/shared/components/text/Text";

type Row = { key: string; node?: ListedNode; yPos: number; sectionId: string; sectionYPos: number };

const UPCOMING_PAYMENTS = "upcoming_payments";

/** The orders tab: all that the user has bought and waits for. */
export function OrdersIndexScreen() {
  const { nodes, hasNextPage, refreshing, interactive, error, refetch, fetchMore } =
    useDeliveriesOrdersListFilteredQuery();
  const sections = useOrdersListSections({ orders: nodes.value });
  const rows = useMemo(() => {
    const found = sections.flatMap(({ key, data }, sectionYPos): Row[] => {
      const section = { sectionId: key, sectionYPos };
      return [
        ...(key === "past_orders" ? [{ key, yPos: -1, ...section }] : []),
        ...data.map((node, yPos) => ({ key: `${node.__typename}:${node.id}`, node, yPos, ...section })),
      ];
    });
    // What is left to pay stands before the past orders.
    const firstPast = found.findIndex(({ key }) => key === "past_orders");
    const payments = { key: UPCOMING_PAYMENTS, yPos: 0, sectionId: UPCOMING_PAYMENTS, sectionYPos: 1 };
    return found.length ? found.toSpliced(firstPast < 0 ? found.length : firstPast, 0, payments) : found;
  }, [sections]);
  const connectEmailBanner = useConnectEmailBanner();
  const hasFailed = !!error.value && !interactive.value;

  return (
    <PagedListScreen
      screenName={PageType.OrdersList}
      headerOptions={{ title: t("OrdersList.Title") }}
      ListHeaderComponent={connectEmailBanner}
      data={rows}
      keyExtractor={({ key }) => key}
      estimatedItemSize={96}
      renderItem={({ item: { key, node, ...place } }) => {
        if (node) return <OrderSectionItem item={node} page={PageType.OrdersList} {...place} />;
        return key === UPCOMING_PAYMENTS ? <UpcomingPaymentsSection /> : <PastOrdersHeader />;
      }}
      loading={!interactive.value && !hasFailed}
      LoadingComponent={<FeedPlaceholder />}
      ListEmptyComponent={
        hasFailed ? (
          <QueryErrorView refetch={refetch} />
        ) : (
          <ErrorView title={t("OrdersList.Empty.Title")} description={t("OrdersList.Empty.Description")} />
        )
      }
      hasNextPage={hasNextPage.value}
      onEndReached={() => void fetchMore()}
      onRefresh={() => void refetch()}
      refreshing={refreshing.value}
    />
  );
}

const PastOrdersHeader = () => (
  <Text
    variant="sectionTitle"
    accessibilityRole="header"
    paddingHorizontal="screen-margin"
    paddingTop="space-24"
    paddingBottom="space-8"
  >
    {t("OrdersList.PastOrders")}
  </Text>
);
