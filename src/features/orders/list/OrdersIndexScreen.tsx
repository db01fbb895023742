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
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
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
  const rows = useMemo(
    () =>
      sections.flatMap(({ key, data }): Row[] => [
        ...(key === "past_orders" ? [{ key }] : []),
        ...data.map((node) => ({ key: `${node.__typename}:${node.id}`, node })),
      ]),
    [sections],
  );
  const connectEmailBanner = useConnectEmailBanner();
  const hasFailed = !!error.value && !interactive.value;

  return (
    <>
      <TabBarContextSetter searchTargetType="orders_search" />
      <PagedListScreen
        screenName={PageType.OrdersList}
        headerOptions={{ title: t("OrdersList.Title") }}
        ListHeaderComponent={connectEmailBanner}
        data={rows}
        keyExtractor={({ key }) => key}
        estimatedItemSize={72}
        renderItem={({ item: { node } }) => (node ? <OrdersListRow node={node} /> : <PastOrdersHeader />)}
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
    </>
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
