import { NetworkStatus } from "@apollo/client";
import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuery } from "@/network/hooks/useQuery";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { OrderItem } from "./OrderItem";
import { UpcomingPaymentsScreenPlaceholder } from "./UpcomingPaymentsScreenPlaceholder";
import { mapInstallmentsOrderToUpcomingPayment } from "./upcomingPayment";
import { UpcomingPaymentsDocument } from "./upcomingPayments.generated";
import { useOpenUpcomingPayment } from "./useOpenUpcomingPayment";

/** All plans that the user still pays for, with the next payment of each. */
export function UpcomingPaymentsScreen() {
  const { payments, loading, error, refreshing, hasNextPage, refetch, fetchMore } = useUpcomingPayments();
  const openPayment = useOpenUpcomingPayment();
  return (
    <PagedListScreen
      screenName={PageType.InstallmentDetails}
      headerOptions={{ title: t("Account.UpcomingPayments.Title") }}
      data={payments}
      keyExtractor={({ id }) => id}
      estimatedItemSize={90}
      renderItem={({ item }) => <OrderItem payment={item} onPress={openPayment} />}
      loading={loading}
      LoadingComponent={<UpcomingPaymentsScreenPlaceholder />}
      ListEmptyComponent={
        error ? (
          <QueryErrorView refetch={refetch} />
        ) : (
          <ErrorView
            title={t("Account.UpcomingPayments.Empty.Title")}
            description={t("Account.UpcomingPayments.Empty.Description")}
          />
        )
      }
      hasNextPage={hasNextPage}
      onEndReached={fetchMore}
      onRefresh={refetch}
      refreshing={refreshing}
    />
  );
}

function useUpcomingPayments() {
  const query = useQuery(UpcomingPaymentsDocument, {
    variables: { first: 10, filter: { status: "ACTIVE" } },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    useDefaultErrorHandling: false,
  });
  const list = useDataOnError(query.data, query.error)?.payRecurringOrders;
  const { hasNextPage = false, endCursor } = list?.pageInfo ?? {};
  const refetch = () => void query.refetch().catch(showQueryError);
  useEventBusConsumer({ eventId: "refetch_upcoming_payments_card", observer: refetch });
  return {
    payments: useMemo(() => mapInstallmentsOrderToUpcomingPayment(list?.nodes), [list]),
    loading: !list && query.loading,
    error: query.error,
    refreshing: query.networkStatus === NetworkStatus.refetch,
    hasNextPage,
    refetch,
    fetchMore() {
      if (!hasNextPage || query.loading) return;
      query
        .fetchMore({
          variables: { after: endCursor },
          updateQuery: updatePaginatedQuery("payRecurringOrders"),
        })
        .catch(showQueryError);
    },
  };
}
