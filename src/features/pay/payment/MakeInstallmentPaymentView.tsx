import { usePreventRemove } from "@react-navigation/native";
import { useRef, useState } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { useActions, useOnValueChange } from "@/core/state/hooks";
import { ClosableHeader } from "@/features/pay/ClosableHeader";
import type { PaymentMethod } from "@/features/pay/plan/installmentCards";
import { isFinalPayment } from "@/features/pay/plan/installmentEvents";
import type { InstallmentsPlanDetailsFragment } from "@/features/pay/plan/installmentsPlan.generated";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { BottomPinned } from "@/shared/components/layout/BottomPinned";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import { CONTENT_DISABLED_OPACITY, Disclaimer, hasDisclaimer } from "./Disclaimer";
import { MakeInstallmentPaymentForm } from "./MakeInstallmentPaymentForm";
import { PayPaymentCardsListSection } from "./PayPaymentCardsListSection";
import { amountToPay, type InstallmentPaymentOptionKey, usePaymentAmountOptions } from "./paymentAmounts";
import { getErrorBannerText, MakePaymentError } from "./paymentErrors";
import { RedErrorBanner } from "./RedErrorBanner";
import { useDisclaimerEvidence } from "./useDisclaimerEvidence";
import { useDisclosureStatus } from "./useDisclosure";
import { useGetInstallmentPayment } from "./useGetInstallmentPayment";
import { useSendPaymentMutation } from "./useSendPaymentMutation";

interface Props {
  plan: InstallmentsPlanDetailsFragment;
  isInterestBearing: boolean;
  /** The amounts may change yet. */
  isPlanLoading: boolean;
  country: string | null | undefined;
  orderId: string | undefined;
  payOrderId: string | undefined;
  askAmountPaid: () => Promise<MoneyV2 | null | undefined>;
  onPaid: (amount: MoneyV2, card: PaymentMethod | undefined) => void;
  onModalClose: () => void;
}

/** How much the user pays, with which card, and what they agree to. */
export function MakeInstallmentPaymentView(props: Props) {
  const { plan, isInterestBearing, isPlanLoading, country, orderId, payOrderId } = props;
  const navigation = useTovoNavigation();
  const { footerMode } = useTextScaleSettings();
  const insets = useSafeAreaInsets();
  const [chosenAmountKey, setAmountKey] = useState<InstallmentPaymentOptionKey>();
  const [customAmount, setCustomAmount] = useState("");
  const [chosenCardId, setCardId] = useState<string>();
  const [makePaymentError, setError] = useState<MakePaymentError | null>(null);
  const isRunning = useRef(false);
  const [isPaying, setPaying] = useState(false);

  const cards = useGetInstallmentPayment({ isInterestBearing });
  const { payPaymentCards, supportedCards, paymentCardsDisabled } = cards;
  const selectedCard =
    supportedCards.find(({ id }) => id === chosenCardId) ??
    supportedCards.find(({ id }) => id === plan.autopayPaymentCard?.id) ??
    supportedCards[0];

  // A card that was added meanwhile is meant for this payment.
  useOnValueChange(supportedCards, (cards, before) => {
    const added = before.length ? cards.find(({ id }) => !before.some((card) => card.id === id)) : undefined;
    if (added) setCardId(added.id);
  });

  const { paymentAmountOptions } = usePaymentAmountOptions({
    installmentsDetails: plan,
    customAmount,
    isFinalPayment: !!isFinalPayment(plan.timeline?.nodes),
    isInterestBearing,
  });
  const visible = paymentAmountOptions.filter(({ isVisible }) => isVisible);
  const selectedOption = visible.find(({ id }) => id === chosenAmountKey) ?? visible[0];
  const amount = selectedOption && amountToPay(selectedOption, paymentAmountOptions);

  const { disclosureStatus, disclosureAgreement } = useDisclosureStatus({
    skip: !hasDisclaimer(country),
    orderId,
    payOrderId,
    disclosureType: "payment_authorization_one_time_payment",
  });
  const { disclaimerRef, getEvidence } = useDisclaimerEvidence();
  const isAgreementShown = !hasDisclaimer(country) || disclosureStatus === "Success";

  const { sendPaymentMutation, isPaymentLoading } = useSendPaymentMutation({
    orderId,
    payOrderId,
    amountPaid: plan.amountPaid,
    askAmountPaid: props.askAmountPaid,
  });

  const { send } = useActions(() => ({
    async submit() {
      // The button is free again during a bank's question.
      if (isRunning.current || !amount || !selectedCard) return;
      isRunning.current = true;
      try {
        await send.pay(amount, selectedCard.id);
      } finally {
        isRunning.current = false;
        setPaying(false);
      }
    },
    async pay(toPay: MoneyV2, payPaymentCardId: string) {
      let evidence: string;
      try {
        // Before anything dims: it shows what the user saw.
        evidence = await getEvidence();
      } catch (error) {
        bugsnag.warn(error);
        return setError(MakePaymentError.Generic);
      }
      setError(null);
      setPaying(true);
      const { paymentData, error } = await sendPaymentMutation({ amount: toPay, payPaymentCardId }, evidence);
      if (!paymentData) return setError(error);
      const card = payPaymentCards.find(({ id }) => id === paymentData.payPaymentCardId);
      props.onPaid(paymentData.amount, card && { brand: card.brand, lastDigits: card.lastDigits ?? "" });
    },
  }));
  // Who left now would not learn whether they have paid.
  usePreventRemove(isPaying, () => undefined);

  const bannerText = getErrorBannerText(
    disclosureStatus === "ErrorMessage",
    paymentCardsDisabled,
    makePaymentError,
  );
  const footer = (
    <Box gap="space-12" paddingTop="space-12">
      {bannerText && <RedErrorBanner text={bannerText} />}
      <Disclaimer
        ref={disclaimerRef}
        texts="Pay.MakeInstallmentPayment.Disclaimer"
        link={{
          text: "Pay.MakeInstallmentPayment.OneTimePaymentAuthorization",
          slot: "oneTimePaymentAuthorization",
        }}
        country={country}
        disabled={paymentCardsDisabled}
        isLoading={disclosureStatus === "Fetch"}
        isHidden={disclosureStatus === "ErrorMessage"}
        testID="MakePaymentDisclosureAgreement"
        onLinkPress={() =>
          disclosureAgreement &&
          navigation.navigate("InstallmentsWebView", {
            installmentsHtml: disclosureAgreement,
            pageType: PageType.InstallmentsPaymentPurchaseTerms,
            country,
          })
        }
      />
      <Button
        size="l"
        text={
          amount
            ? t("Pay.MakeInstallmentPayment.Pay", { amount: formatMoneyV2(amount) })
            : t("Pay.MakeInstallmentPayment.PayAnyAmount")
        }
        loading={isPaying || isPaymentLoading}
        disabled={!amount || !selectedCard || !isAgreementShown || paymentCardsDisabled || isPlanLoading}
        onPress={() => void send.submit()}
      />
    </Box>
  );
  const bottom = Math.max(insets.bottom, Spacing["space-16"]);

  return (
    <KeyboardAvoidingView>
      <ClosableHeader
        title={t("Pay.MakeInstallmentPayment.Title")}
        onClose={() => !isPaying && props.onModalClose()}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{
          padding: Spacing["space-20"],
          paddingBottom: footerMode === "scrolling" ? bottom : Spacing["space-20"],
        }}
      >
        <Box
          gap="space-24"
          opacity={isPaying ? CONTENT_DISABLED_OPACITY : 1}
          pointerEvents={isPaying ? "none" : "auto"}
        >
          <Box>
            <Text variant="subtitle" accessibilityRole="header" marginBottom="space-8">
              {t("Pay.MakeInstallmentPayment.AmountTitle")}
            </Text>
            <MakeInstallmentPaymentForm
              paymentAmountOptions={paymentAmountOptions}
              selectedPaymentAmountKey={selectedOption?.id}
              onPress={setAmountKey}
              onCustomAmountChange={setCustomAmount}
              isInvalidAmount={selectedOption?.id === "Custom" && !!customAmount && !amount}
            />
          </Box>
          {!cards.arePaymentCardsMissing && (
            <PayPaymentCardsListSection
              payPaymentCards={payPaymentCards}
              supportedCards={supportedCards}
              selectedCardId={selectedCard?.id}
              onPaymentCardSelect={setCardId}
              onAddPaymentCardPress={() =>
                navigation.navigate("InstallmentsModal", {
                  screen: "PayAddPaymentCard",
                  params: { fromInstallments: true, isInterestBearing },
                })
              }
              showCardsListPlaceholder={cards.paymentCardsDataLoading}
              isInterestBearing={isInterestBearing}
              country={country}
              disabled={paymentCardsDisabled}
            />
          )}
        </Box>
        {footerMode === "scrolling" && footer}
      </ScrollView>
      {footerMode === "sticky" && <BottomPinned>{footer}</BottomPinned>}
    </KeyboardAvoidingView>
  );
}
