import { NetworkStatus } from "@apollo/client";
import { useMemo } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { hasArrived } from "@/network/hooks/hasArrived";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuery } from "@/network/hooks/useQuery";
import { useReturnsToApp } from "@/platform/appState";
import { mapInstallmentsOrderToUpcomingPayment } from "./upcomingPayment";
import { UpcomingPaymentsDocument } from "./upcomingPayments.generated";

/** The plans that the user still pays for, page by page. */
export function useUpcomingPayments({ skip = false } = {}) {
  const query = useQuery(UpcomingPaymentsDocument, {
    variables: { first: 10, filter: { status: "ACTIVE" } },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    useDefaultErrorHandling: false,
    skip,
  });
  const list = useDataOnError(query.data, query.error)?.payRecurringOrders;
  const { hasNextPage = false, endCursor } = list?.pageInfo ?? {};
  const refetch = () => void query.refetch().catch(showQueryError);
  useEventBusConsumer({ eventId: "refetch_upcoming_payments_card", observer: () => !skip && refetch() });
  const returns = useReturnsToApp();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was due tomorrow can be due today then.
  const payments = useMemo(() => mapInstallmentsOrderToUpcomingPayment(list?.nodes), [list, returns]);
  return {
    payments,
    loading: !list && query.loading,
    error: query.error,
    refreshing: query.networkStatus === NetworkStatus.refetch,
    hasNextPage,
    refetch,
    async fetchMore() {
      if (!hasNextPage || query.loading) return;
      return hasArrived(
        query.fetchMore({
          variables: { after: endCursor },
          updateQuery: updatePaginatedQuery("payRecurringOrders"),
        }),
      );
    },
  };
}
