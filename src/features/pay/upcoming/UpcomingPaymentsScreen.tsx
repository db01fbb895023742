import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { OrderItem } from "./OrderItem";
import { UpcomingPaymentsScreenPlaceholder } from "./UpcomingPaymentsScreenPlaceholder";
import { useOpenUpcomingPayment } from "./useOpenUpcomingPayment";
import { useUpcomingPayments } from "./useUpcomingPayments";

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
            flexGrow={1}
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
