import { useLatestPageViewUuid } from "@/analytics/useLatestPageViewUuid";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { formatCard, getPaymentMethod } from "@/features/pay/plan/installmentCards";
import { getShouldPayEvent } from "@/features/pay/plan/installmentEvents";
import type { InstallmentsPlanDetailsFragment } from "@/features/pay/plan/installmentsPlan.generated";
import { PaymentStatus } from "@/features/pay/plan/PaymentStatus";
import { PlanErrorView } from "@/features/pay/plan/PlanErrorView";
import { type InstallmentsOrder, useShownPlan } from "@/features/pay/plan/useGetInstallmentsDetails";
import { standingOf, useMakePaymentStatus } from "@/features/pay/plan/useMakePaymentStatus";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Spacing } from "@/shared/components/theme/sizes";
import { InstallmentDetailsViewPlaceholder } from "./InstallmentDetailsViewPlaceholder";
import { InstallmentDetailsWatermark } from "./InstallmentDetailsWatermark";
import { InstallmentOrderCard } from "./InstallmentOrderCard";
import { InstallmentsTimeline } from "./InstallmentsTimeline";
import { LenderLinks } from "./LenderLinks";
import { LoanInfo } from "./LoanInfo";
import { PlanRow } from "./PlanRow";
import { useInstallmentsDetailsInstrumentation } from "./useInstallmentsDetailsInstrumentation";

interface InstallmentsDetailsScreenParams {
  orderId?: string;
  payOrderId?: string;
  /** The user doesn't come from the order: the screen leads there. */
  showFooter?: boolean;
  brokerId?: string;
}

interface Props {
  route: { params?: InstallmentsDetailsScreenParams };
}

/** A plan of instalments: what is paid, what comes next, and on which terms. */
export function InstallmentsDetailsScreen({ route: { params = {} } }: Props) {
  const { orderId, payOrderId, showFooter = false, brokerId } = params;
  const { plan, order, loading, error, retry } = useShownPlan({ orderId, payOrderId });
  // A payment was made, which the server may know by the plan's other id.
  // Or a push tells of one: opened, it leads to the plan that is on the screen already.
  useEventBusConsumer({
    eventIds: ["installments_order_notification_received", "refetch_upcoming_payments_card"],
    observer: retry,
  });

  return (
    <ScrollableLayout
      screenName={PageType.InstallmentDetails}
      headerOptions={{ title: t("Pay.InstallmentsDetails.Title") }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"] }}
      loading={loading && !plan}
      LoadingComponent={<InstallmentDetailsViewPlaceholder showOrder={showFooter} />}
    >
      {plan ? (
        <Plan
          plan={plan}
          order={order}
          ids={{ orderId: orderId ?? order?.orderId, payOrderId }}
          brokerId={brokerId ?? order?.rezeId}
          showOrder={showFooter}
        />
      ) : (
        <PlanErrorView error={error} refetch={retry} />
      )}
    </ScrollableLayout>
  );
}

interface PlanProps {
  plan: InstallmentsPlanDetailsFragment;
  order: InstallmentsOrder | undefined;
  ids: { orderId?: string; payOrderId?: string };
  brokerId: string | undefined;
  showOrder: boolean;
}

function Plan({ plan, order, ids, brokerId, showOrder }: PlanProps) {
  const navigation = useTovoNavigation();
  const pageViewUuid = useLatestPageViewUuid();
  const reportInteraction = useInstallmentsDetailsInstrumentation(brokerId, ids.orderId, pageViewUuid);
  const status = useMakePaymentStatus(standingOf(plan));
  const canBePaid = plan.status !== "pending" && !!plan.timeline?.nodes.some(getShouldPayEvent);

  return (
    <Box gap="space-24">
      {showOrder && order && (
        <InstallmentOrderCard
          {...order}
          onViewOrder={() => {
            reportInteraction(InteractionType.ViewOrder);
            navigation.navigate("OrderManagement", { orderId: order.orderId });
          }}
        />
      )}
      {status && <PaymentStatus data={status} />}
      {canBePaid && (
        <Box gap="space-8">
          <Button
            text={t("Pay.InstallmentsDetails.Pay")}
            onPress={() => navigation.navigate("MakeInstallmentPayment", ids)}
          />
          <PlanRow
            text={t("Pay.InstallmentsDetails.Autopay")}
            subtext={
              plan.autopayEnabled
                ? formatCard(getPaymentMethod(plan.autopayPaymentCard))
                : t("Pay.InstallmentsDetails.AutopayOff")
            }
            onPress={() => navigation.navigate("InstallmentsPaymentSettings", { ...ids, brokerId })}
          />
        </Box>
      )}
      <InstallmentsTimeline plan={plan} />
      <LoanInfo
        loanID={plan.loanId}
        APR={plan.apr}
        orderTotal={order?.totalPrice}
        totalInterest={plan.totalInterest}
      />
      <LenderLinks
        disclosures={plan.disclosures}
        country={order?.country}
        onHelp={() => reportInteraction(InteractionType.HelpCenterTapped)}
      />
      <InstallmentDetailsWatermark paddingVertical="space-16" />
    </Box>
  );
}
