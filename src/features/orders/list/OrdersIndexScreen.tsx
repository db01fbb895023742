import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import { useConnectEmailBanner } from "@/features/order-import/connect/useConnectEmailBanner";
import {
  type ListedNode,
  useDeliveriesOrdersListFilteredQuery,
} from "@/features/orders/data/useDeliveriesOrdersListFilteredQuery";
import { type OrdersSection, useOrdersListSections } from "@/features/orders/data/useOrdersListSections";
import { UpcomingPaymentsSection } from "@/features/pay/upcoming/UpcomingPaymentsSection";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Text } from "@/shared/components/text/Text";
import { OrdersListRow } from "./OrdersListRow";

type Row = { key: string; node?: ListedNode };

/** The orders tab: all that the user has bought and waits for. */
export function OrdersIndexScreen() {
  const { nodes, hasNextPage, refreshing, interactive, error, refetch, fetchMore } =
    useDeliveriesOrdersListFilteredQuery();
  const sections = useOrdersListSections({ orders: nodes.value });
  const rows = useMemo(() => {
    const rowsOf = (section: OrdersSection["key"]): Row[] =>
      sections
        .filter(({ key }) => key === section)
        .flatMap(({ data }) => data.map((node) => ({ key: `${node.__typename}:${node.id}`, node })));
    const past = rowsOf("past_orders");
    return sections.length
      ? [
          ...rowsOf("ongoing_orders"),
          { key: "upcoming_payments" },
          ...(past.length ? [{ key: "past_orders" }] : []),
          ...past,
        ]
      : [];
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
      estimatedItemSize={72}
      renderItem={({ item: { key, node } }) => {
        if (node) return <OrdersListRow node={node} />;
        return key === "past_orders" ? <PastOrdersHeader /> : <UpcomingPaymentsSection />;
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
