import { useMemo } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { graphQLErrorsOf } from "@/network/errors";
import { useQuery } from "@/network/hooks/useQuery";
import { useReturnsToApp } from "@/platform/appState";
import { usePayStatus } from "@/shop/pay/usePayStatus";
import { mapInstallmentsOrderToUpcomingPayment, type UpcomingPayment } from "./upcomingPayment";
import { ImportantUpcomingPaymentsDocument } from "./upcomingPayments.generated";
import { usePayUserInfo } from "./usePayUserInfo";

/** One more than are shown, to know whether there are more. */
const LIMIT = 3;

export type UpcomingPaymentsCard =
  | { kind: "list"; payments: readonly UpcomingPayment[]; showViewAll: boolean }
  | { kind: "error" }
  /** The lender doesn't answer: another try wouldn't help. */
  | { kind: "unavailable" };

/** What the orders tab says of the next instalments. Nothing for users who pay none. */
export function useUpcomingPaymentsCard() {
  const wallet = usePayStatus({ queryVars: { fetchPolicy: "cache-and-network" } });
  const isPayUser = wallet.status === "confirmed" || wallet.status === "must_confirm_phone_number";
  const userInfo = usePayUserInfo({ fetchPolicy: "cache-and-network", skip: !isPayUser });
  const isEligible = wallet.status === "confirmed" && !!userInfo.payUserInfo?.hasInstallments;
  const upcoming = useQuery(ImportantUpcomingPaymentsDocument, {
    variables: { limit: LIMIT },
    fetchPolicy: "cache-and-network",
    skip: !isEligible,
  });

  const areKnown = [
    { isAsked: true, ...wallet },
    { isAsked: isPayUser, data: userInfo.payUserInfo, error: userInfo.error },
    { isAsked: isEligible, ...upcoming },
  ].every(({ isAsked, data, error }) => !isAsked || data || error);

  const { send } = useActions(() => ({
    async refetch() {
      // Each shows its failure itself.
      await Promise.allSettled([
        wallet.refetch(),
        isPayUser && userInfo.refetch(),
        isEligible && upcoming.refetch(),
      ]);
    },
  }));
  useEventBusConsumer({ eventId: "refetch_upcoming_payments_card", observer: () => void send.refetch() });

  const nodes = upcoming.data?.payUpcomingInstallmentsOrders;
  const error = upcoming.error ?? userInfo.error;
  const returns = useReturnsToApp();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was due tomorrow can be due today then.
  const upcomingPaymentsCard = useMemo((): UpcomingPaymentsCard | undefined => {
    if (error) {
      const isUnavailable = graphQLErrorsOf(error).some(
        ({ extensions }) => extensions?.code === "TOVO_PAY_INSTALLMENTS_UNAVAILABLE",
      );
      return { kind: isUnavailable ? "unavailable" : "error" };
    }
    const payments = mapInstallmentsOrderToUpcomingPayment(nodes);
    if (!payments.length) return undefined;
    return { kind: "list", payments: payments.slice(0, LIMIT - 1), showViewAll: payments.length >= LIMIT };
  }, [error, nodes, returns]);
  return { upcomingPaymentsCard, areKnown, refetchUpcomingPaymentsCard: send.refetch };
}
