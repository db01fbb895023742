import { useState } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import type { MoneyV2 } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import { ClosableHeader } from "@/features/pay/ClosableHeader";
import { getIsInterestBearing, type PaymentMethod } from "@/features/pay/plan/installmentCards";
import { getShouldPayEvent } from "@/features/pay/plan/installmentEvents";
import { successfulPaymentMessage } from "@/features/pay/plan/installmentMessages";
import { PlanErrorView } from "@/features/pay/plan/PlanErrorView";
import { useShownPlan } from "@/features/pay/plan/useGetInstallmentsDetails";
import { ratioOf } from "@/features/pay/plan/useMakePaymentStatus";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { InstallmentPaymentSuccessfulView } from "./InstallmentPaymentSuccessfulView";
import { MakeInstallmentPaymentView } from "./MakeInstallmentPaymentView";

interface Props {
  route: { params?: { orderId?: string; payOrderId?: string } };
}

interface Paid {
  amount: MoneyV2;
  card: PaymentMethod | undefined;
  /** Of the plan, before. */
  initialPaidRatio: number | undefined;
}

/** Lets the user pay towards a plan of instalments, and thanks them. */
export function MakeInstallmentPaymentScreen({ route: { params = {} } }: Props) {
  const { orderId, payOrderId } = params;
  const { goBack } = useTovoNavigation();
  const { plan, order, loading, error, askPlan, retry } = useShownPlan({ orderId, payOrderId });
  const [paid, setPaid] = useState<Paid>();
  const [isPlanFresh, setPlanFresh] = useState(false);

  const { send } = useActions(() => ({
    askAmountPaid: async () => (await askPlan()).amountPaid,

    thank(amount: MoneyV2, card: PaymentMethod | undefined) {
      setPaid({ amount, card, initialPaidRatio: ratioOf(plan?.paymentProgress) });
      const paidOrderId = order?.orderId ?? orderId;
      produceEventBusEvent("refetch_upcoming_payments_card");
      if (paidOrderId) produceEventBusEvent("order_management_refetch", { orderId: paidOrderId });
      send.askAmountPaid().then(
        () => setPlanFresh(true),
        // The payment is made; how much is left can be read in the plan.
        () => undefined,
      );
    },
  }));

  const contents = () => {
    if (paid) {
      const fresh = isPlanFresh ? plan : undefined;
      return (
        <InstallmentPaymentSuccessfulView
          paymentAmount={paid.amount}
          paymentCard={paid.card}
          initialPaidRatio={paid.initialPaidRatio}
          paidRatio={ratioOf(fresh?.paymentProgress)}
          totalPaidAmount={fresh?.amountPaid}
          remainingAmount={fresh?.amountRemaining}
          nextPaymentMessage={successfulPaymentMessage(
            fresh?.status,
            fresh?.timeline?.nodes.find(getShouldPayEvent),
            fresh?.autopayEnabled,
          )}
          orderId={orderId ?? payOrderId}
          onModalClose={goBack}
        />
      );
    }
    if (plan?.status === "settled") {
      return (
        <Closable onClose={goBack}>
          <ErrorView
            title={t("Pay.InstallmentPaymentStatus.FullyPaidStatusDescription")}
            description={t("Pay.MakeInstallmentPayment.NothingToPay")}
          />
        </Closable>
      );
    }
    if (plan?.amountNextDue) {
      return (
        <MakeInstallmentPaymentView
          plan={plan}
          isInterestBearing={getIsInterestBearing(plan.financingType)}
          isPlanLoading={loading}
          country={order?.country}
          orderId={order?.orderId ?? orderId}
          payOrderId={payOrderId}
          askAmountPaid={send.askAmountPaid}
          onPaid={send.thank}
          onModalClose={goBack}
        />
      );
    }
    return (
      <Closable onClose={goBack}>
        {loading ? (
          <FullscreenSpinner backgroundColor="bg-fill" />
        ) : (
          <PlanErrorView error={error} refetch={retry} />
        )}
      </Closable>
    );
  };
  return (
    <PerformanceMeasureView performanceMeasureProps={usePerformanceMeasureProps([!!plan])}>
      <Box flex={1} backgroundColor="bg-fill">
        {contents()}
      </Box>
    </PerformanceMeasureView>
  );
}

const Closable = ({ onClose, children }: { onClose: () => void; children: React.ReactNode }) => (
  <>
    <ClosableHeader onClose={onClose} />
    {children}
  </>
);
