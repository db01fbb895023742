import { useMemo, useState } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import {
  canSupportInstallments,
  canSupportInstallmentsInterestLoan,
} from "@/features/pay/plan/installmentCards";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuery } from "@/network/hooks/useQuery";
import { useAlert } from "@/shared/components/alert/useAlert";
import {
  InstallmentsPaymentCardsDocument,
  type InstallmentsPaymentCardsQuery,
} from "./installmentPayment.generated";

type Nodes = NonNullable<InstallmentsPaymentCardsQuery["payPaymentCards"]>["nodes"];

/** The card itself, under the id by which the wallet knows it. */
const flatten = (nodes: Nodes) =>
  nodes.flatMap(({ id, paymentCard }) => (paymentCard ? { ...paymentCard, id } : []));
export type InstallmentCard = ReturnType<typeof flatten>[number];

/** The wallet's cards, and which of them can pay a plan. Without them the user is asked whether to try again. */
export function useGetInstallmentPayment({ isInterestBearing }: { isInterestBearing: boolean }) {
  const [paymentCardsDisabled, setDisabled] = useState(false);
  const { showAlert } = useAlert();
  const query = useQuery(InstallmentsPaymentCardsDocument, {
    fetchPolicy: "network-only",
    useDefaultErrorHandling: false,
    // Else the same failure after another try would be no news, and nobody would be asked again.
    notifyOnNetworkStatusChange: true,
    onError: () => send.askForAnotherTry(),
  });
  const data = useDataOnError(query.data, query.error);

  const { send } = useActions(() => ({
    // A failure comes back as the query's error.
    refetch: () => void query.refetch().catch(() => undefined),
    askForAnotherTry: () =>
      showAlert({
        title: t("Pay.InstallmentsLoadingErrorAlert.Title"),
        message: t("Pay.InstallmentsLoadingErrorAlert.Content"),
        cancelText: t("Pay.InstallmentsLoadingErrorAlert.Cancel"),
        onCancel: () => setDisabled(true),
        positiveText: t("Pay.InstallmentsLoadingErrorAlert.Retry"),
        onPositive: send.refetch,
      }),
  }));
  useEventBusConsumer({ eventId: "pay_payment_card_updated", observer: send.refetch });

  const cards = useMemo(() => {
    const payPaymentCards = flatten(data?.payPaymentCards?.nodes ?? []);
    const canPay = isInterestBearing ? canSupportInstallmentsInterestLoan : canSupportInstallments;
    return { payPaymentCards, supportedCards: payPaymentCards.filter(canPay) };
  }, [data, isInterestBearing]);
  return {
    ...cards,
    paymentCardsDisabled,
    paymentCardsDataLoading: !data && !paymentCardsDisabled,
    /** Nobody knows whether there are any. */
    arePaymentCardsMissing: !data && paymentCardsDisabled,
  };
}
