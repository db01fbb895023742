import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { ClosableHeader } from "@/features/pay/ClosableHeader";
import { formatShortCard, type PaymentMethod } from "@/features/pay/plan/installmentCards";
import type { InstallmentMessage } from "@/features/pay/plan/installmentMessages";
import { PaymentStatus } from "@/features/pay/plan/PaymentStatus";
import { useMakePaymentStatus } from "@/features/pay/plan/useMakePaymentStatus";
import { useReportPageViewOnLoad } from "@/navigation/pageViews/useReportPageViewOnLoad";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";

interface Props {
  paymentAmount: MoneyV2;
  paymentCard: PaymentMethod | undefined;
  /** Of the plan after the payment; none until it is known. */
  totalPaidAmount: MoneyV2 | null | undefined;
  remainingAmount: MoneyV2 | null | undefined;
  paidRatio: number | undefined;
  initialPaidRatio: number | undefined;
  nextPaymentMessage: InstallmentMessage;
  orderId: string | undefined;
  onModalClose: () => void;
}

/** Thanks for a payment, and shows how far the plan is with it. */
export function InstallmentPaymentSuccessfulView({
  paymentAmount,
  paymentCard,
  totalPaidAmount,
  remainingAmount,
  paidRatio,
  initialPaidRatio,
  nextPaymentMessage: { message },
  orderId,
  onModalClose,
}: Props) {
  useReportPageViewOnLoad(PageType.InstallmentsPaymentSuccess, orderId || undefined);
  const insets = useSafeAreaInsets();
  const status = useMakePaymentStatus({
    paidAmount: totalPaidAmount,
    remainingAmount,
    paidRatio,
    initialPaidRatio,
  });
  return (
    <Box flex={1} backgroundColor="bg-fill" testID="InstallmentPaymentSuccessfulView">
      <ClosableHeader onClose={onModalClose} />
      <ScrollView contentContainerStyle={{ padding: Spacing["space-20"], gap: Spacing["space-16"] }}>
        <Icon name="checkmark-circle-filled" sizeInPixels={64} color="text" />
        <Text variant="heroNormal" accessibilityRole="header">
          {t("Pay.InstallmentPaymentStatus.ThankYou")}
        </Text>
        <Text variant="bodyLarge">
          {t("Pay.InstallmentPaymentStatus.InstallmentsPaidWithCard", {
            amount: formatMoneyV2(paymentAmount),
            card: formatShortCard(paymentCard) || t("Pay.InstallmentCard.Unknown"),
          })}
        </Text>
        {!!message && <Text variant="bodyLarge">{message}</Text>}
        {status && <PaymentStatus data={status} />}
      </ScrollView>
      <Box
        paddingHorizontal="screen-margin"
        paddingTop="space-12"
        style={{ paddingBottom: Math.max(insets.bottom, Spacing["space-16"]) }}
      >
        <Button
          size="l"
          variant="primary-unbranded"
          text={t("Pay.InstallmentPaymentStatus.Continue")}
          onPress={onModalClose}
        />
      </Box>
    </Box>
  );
}
