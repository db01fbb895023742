import { useEventBusConsumer } from "@/core/eventBus";
import { type QueryHookOptions, useQuery } from "@/network/hooks/useQuery";
import { PayUserInfoDocument, type PayUserInfoQuery } from "./upcomingPayments.generated";

type Options = QueryHookOptions<PayUserInfoQuery, Record<string, never>>;

/** What the wallet knows of its user: above all whether they pay anything in instalments. */
export function usePayUserInfo(options: Options = {}) {
  const { data, loading, error, refetch } = useQuery(PayUserInfoDocument, {
    fetchPolicy: "network-only",
    ...options,
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventId: "installments_order_notification_received",
    // A skipped query would be sent all the same.
    observer: () => !options.skip && void refetch().catch(() => undefined),
  });
  return { payUserInfo: data?.payUserInfo ?? undefined, loading, error, refetch };
}
