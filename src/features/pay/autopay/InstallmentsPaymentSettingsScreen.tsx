import { useRef, useState } from "react";
import { useLatestPageViewUuid } from "@/analytics/useLatestPageViewUuid";
import { InteractionType } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { Disclaimer } from "@/features/pay/payment/Disclaimer";
import { PayPaymentCardsListSection } from "@/features/pay/payment/PayPaymentCardsListSection";
import { RedErrorBanner } from "@/features/pay/payment/RedErrorBanner";
import { useDisclaimerEvidence } from "@/features/pay/payment/useDisclaimerEvidence";
import { usePaymentDisclosure } from "@/features/pay/payment/useDisclosure";
import {
  type InstallmentCard,
  useGetInstallmentPayment,
} from "@/features/pay/payment/useGetInstallmentPayment";
import { useInstallmentsDetailsInstrumentation } from "@/features/pay/plan/details/useInstallmentsDetailsInstrumentation";
import { getIsInterestBearing } from "@/features/pay/plan/installmentCards";
import type { InstallmentsPlanDetailsFragment } from "@/features/pay/plan/installmentsPlan.generated";
import { PlanErrorView } from "@/features/pay/plan/PlanErrorView";
import { type PlanIds, useShownPlan } from "@/features/pay/plan/useGetInstallmentsDetails";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { askUntilAnswered } from "@/network/hooks/askUntilAnswered";
import { Box } from "@/shared/components/box/Box";
import { SettingsToggleItem } from "@/shared/components/forms/SettingsToggleItem";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Spacing } from "@/shared/components/theme/sizes";
import { useToast } from "@/shared/components/toast/useToast";
import { AutopayTopSection } from "./AutopayTopSection";
import { type AutopayResult, useInstallmentPaymentOptions } from "./useInstallmentPaymentOptions";

interface Props {
  route: { params?: PlanIds & { brokerId?: string } };
}

/** Whether a plan's instalments are paid by themselves, and with which card. */
export function InstallmentsPaymentSettingsScreen({ route: { params = {} } }: Props) {
  const { brokerId, orderId, payOrderId, affirmPurchaseId } = params;
  const { plan, order, loading, error, askPlan, retry } = useShownPlan({
    orderId,
    payOrderId,
    affirmPurchaseId,
  });

  return (
    <ScrollableLayout
      screenName={PageType.InstallmentDetails}
      headerOptions={{ title: t("Pay.InstallmentsPaymentSettings.Title") }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"] }}
      loading={loading && !plan}
      LoadingComponent={<FullscreenSpinner />}
    >
      {plan ? (
        <AutopaySettings
          plan={plan}
          ids={{ affirmPurchaseId, payOrderId, orderId: orderId ?? order?.orderId }}
          brokerId={brokerId ?? order?.rezeId}
          country={order?.country}
          askPlan={askPlan}
        />
      ) : (
        <PlanErrorView error={error} refetch={retry} />
      )}
    </ScrollableLayout>
  );
}

interface SettingsProps {
  plan: InstallmentsPlanDetailsFragment;
  ids: PlanIds;
  brokerId: string | undefined;
  country: string | null | undefined;
  askPlan: () => Promise<InstallmentsPlanDetailsFragment>;
}

function AutopaySettings({ plan, ids, brokerId, country, askPlan }: SettingsProps) {
  const navigation = useTovoNavigation();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const pageViewUuid = useLatestPageViewUuid();
  const reportInteraction = useInstallmentsDetailsInstrumentation(brokerId, ids.orderId, pageViewUuid);
  const { getPaymentDisclosureAgreement } = usePaymentDisclosure();
  const { disclaimerRef, getEvidence } = useDisclaimerEvidence();
  const { enableAutopay, disableAutopay } = useInstallmentPaymentOptions();
  const isInterestBearing = getIsInterestBearing(plan.financingType);
  const cards = useGetInstallmentPayment({ isInterestBearing });
  const { payPaymentCards, supportedCards, paymentCardsDisabled } = cards;

  const [chosenCardId, setCardId] = useState<string>();
  const selectedCard =
    supportedCards.find(({ id }) => id === (chosenCardId ?? plan.autopayPaymentCard?.id)) ??
    // The card that pays can have left the wallet: then no other one is to look as if it paid.
    (plan.autopayEnabled ? undefined : supportedCards[0]);
  const isRunning = useRef(false);
  const [isChanging, setChanging] = useState(false);
  // Only to begin with does autopay need a card.
  const lacksCards = !plan.autopayEnabled && (cards.paymentCardsDataLoading || paymentCardsDisabled);

  const { send } = useActions(() => ({
    async toggle(isOn: boolean) {
      reportInteraction(isOn ? InteractionType.TurnAutopayOn : InteractionType.TurnAutopayOff);
      if (!isOn) {
        setCardId(undefined);
        return send.change(
          () => disableAutopay(ids),
          ({ autopayEnabled }) => !autopayEnabled,
          "DisableError",
        );
      }
      if (selectedCard) return send.payWith(selectedCard);
      showError(t("Pay.InstallmentsPaymentSettings.NoCard"));
    },

    payWith: (card: InstallmentCard) =>
      send.change(
        async () => enableAutopay({ ...ids, card, evidence: await getEvidence() }),
        ({ autopayEnabled, autopayPaymentCard }) => !!autopayEnabled && autopayPaymentCard?.id === card.id,
        "EnableError",
      ),

    async selectCard(cardId: string) {
      const card = supportedCards.find(({ id }) => id === cardId);
      if (!card || isRunning.current) return;
      setCardId(cardId);
      // The card that pays already may be pressed just to close the list.
      if (plan.autopayEnabled && cardId !== plan.autopayPaymentCard?.id) await send.payWith(card);
    },

    /** One at a time: answers may come in another order. */
    async change(
      attempt: () => Promise<AutopayResult>,
      isMadeIn: (plan: InstallmentsPlanDetailsFragment) => boolean,
      errorText: string,
    ) {
      if (isRunning.current) return;
      isRunning.current = true;
      setChanging(true);
      let result = await attempt().catch((error: unknown): AutopayResult => {
        bugsnag.warn(error);
        return "refused";
      });
      // Without an answer the server may have made the change all the same.
      if (result === "refused") {
        const isMade = await askPlan().then(isMadeIn, () => {
          void askUntilAnswered(askPlan);
          return false;
        });
        if (isMade) result = "changed";
      }
      isRunning.current = false;
      setChanging(false);
      if (result === "changed") {
        produceEventBusEvent("refetch_upcoming_payments_card");
        if (ids.orderId) produceEventBusEvent("order_management_refetch", { orderId: ids.orderId });
        return;
      }
      // The card that pays is the one that paid before.
      if (plan.autopayEnabled) setCardId(undefined);
      if (result === "refused") showErrorWithNetworkCheck(t(`Pay.InstallmentsPaymentSettings.${errorText}`));
    },

    async openAgreement() {
      const { data } = await getPaymentDisclosureAgreement("payment_authorization_installment_autopay", ids);
      if (!data) return showErrorWithNetworkCheck();
      navigation.navigate("InstallmentsWebView", {
        installmentsHtml: data,
        pageType: PageType.InstallmentsPaymentPurchaseTerms,
        country,
      });
    },
  }));

  return (
    <Box gap="space-24">
      <SettingsToggleItem
        label={t("Pay.InstallmentsPaymentSettings.Toggle")}
        toggled={!!plan.autopayEnabled}
        disabled={isChanging || lacksCards}
        onPress={send.toggle}
      />
      <AutopayTopSection autoPayEnabled={!!plan.autopayEnabled} isInterestBearing={isInterestBearing} />
      {paymentCardsDisabled && (
        <RedErrorBanner text={t("Pay.InstallmentsPaymentSettings.DisableActionsBanner")} />
      )}
      {!cards.arePaymentCardsMissing && (
        <PayPaymentCardsListSection
          payPaymentCards={payPaymentCards}
          supportedCards={supportedCards}
          selectedCardId={selectedCard?.id}
          onPaymentCardSelect={(cardId) => void send.selectCard(cardId)}
          onAddPaymentCardPress={() =>
            navigation.navigate("PayAddPaymentCard", { fromInstallments: true, isInterestBearing })
          }
          showCardsListPlaceholder={cards.paymentCardsDataLoading}
          isInterestBearing={isInterestBearing}
          country={country}
          disabled={paymentCardsDisabled || isChanging}
        />
      )}
      <Disclaimer
        ref={disclaimerRef}
        texts="Pay.InstallmentsPaymentSettings.Disclaimer"
        link={{
          text: "Pay.InstallmentsPaymentSettings.AutomaticPaymentsAuthorization",
          slot: "automaticPaymentsAuthorization",
          testID: "automatic-payments-authorization",
        }}
        country={country}
        disabled={paymentCardsDisabled}
        testID="pay-option-disclaimer"
        onLinkPress={() => void send.openAgreement()}
      />
    </Box>
  );
}
