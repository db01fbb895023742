import { PaymentMethod } from "@app/schema";
import { Fragment } from "react";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, isEssentiallyZeroOrLess, type MoneyV2 } from "@/core/money";
import { CardBrandLogo, hasCardBrandLogo } from "@/features/pay/cards/CardBrandLogo";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { TovoCashBanner } from "@/shop/rewards/TovoCashBanner";
import type { ReceiptPaymentFragment, TovoCashOrderDetailsQuery } from "./receipt.generated";
import { reversedSourceAmount, shownPayments, sumSourceAmount } from "./redemptionSums";
import { SubSection } from "./SubSection";
import { hasEmvDetails, useEmvDetailsSheet } from "./useEmvDetailsSheet";

interface Props {
  orderId: string;
  yPos: number;
  orderPayments: readonly ReceiptPaymentFragment[];
  tovoCashOrderDetails?: TovoCashOrderDetailsQuery["order"];
}

/** What the order was paid with, and what it earned. */
export function PaymentSection({ orderId, yPos, orderPayments, tovoCashOrderDetails }: Props) {
  if (!orderPayments.length) return null;
  const { tovoCashEarned } = tovoCashOrderDetails ?? {};
  const redemptions = tovoCashOrderDetails ? (tovoCashOrderDetails.tovoCashRedemptions ?? []) : undefined;
  const payments = shownPayments(orderPayments, redemptions);
  const spent = sumSourceAmount(redemptions);
  const cameBack = reversedSourceAmount(redemptions);
  return (
    <SubSection
      id={`payment_method_${orderId}`}
      elementType="payment_method"
      yPos={yPos}
      title={t("OrderFirstOrderDetails.PaymentMethodSection.Title", { count: payments.length })}
      contentTopMargin="space-8"
    >
      {payments.map((payment, index) => (
        <Fragment key={payment.id}>
          {index > 0 && <Divider variant="list_divider" />}
          {payment.paymentMethod === PaymentMethod.tovo_cash ? (
            <PaymentLine payment={payment} amount={spent ?? payment.paymentAmount} cameBack={cameBack} />
          ) : (
            <PaymentLine payment={payment} amount={payment.paymentAmount} />
          )}
        </Fragment>
      ))}
      {tovoCashEarned && (
        <Box marginTop="space-16">
          <TovoCashBanner tovoCashEarned={tovoCashEarned} />
        </Box>
      )}
    </SubSection>
  );
}

const LOGO_SIZE = 32;

const icons: Partial<Record<PaymentMethod, IconName>> = {
  cash: "dollar",
  gift_card: "gift",
  store_credit: "reze",
  tovo_cash: "tovo-cash",
  tovo_pay: "tovo-logo",
  tovo_pay_installments: "tovo-logo",
};

interface LineProps {
  payment: ReceiptPaymentFragment;
  amount: MoneyV2 | null | undefined;
  /** With a refund. */
  cameBack?: MoneyV2;
}

function PaymentLine({ payment, amount, cameBack }: LineProps) {
  const { paymentMethod, paymentMethodName, details, emvDetails } = payment;
  const showEmvDetails = useEmvDetailsSheet();
  const card = details?.__typename === "PaymentCard" ? details : undefined;
  const mark = card?.brand ?? paymentMethod;
  const name = [paymentMethodName, card?.lastDigits && `···· ${card.lastDigits}`].filter(Boolean).join(" ");
  return (
    <ConditionalTouchable
      accessibilityLabel={`${name}, ${formatMoneyV2(amount)}`}
      accessibilityHint={t("OrderFirstOrderDetails.PaymentMethodSection.SlipA11yHint")}
      onPress={hasEmvDetails(emvDetails) ? () => showEmvDetails(emvDetails) : undefined}
    >
      <HStack alignItems="center" gap="space-12" paddingVertical="space-12">
        <Box width={LOGO_SIZE} alignItems="center">
          {hasCardBrandLogo(mark) ? (
            <CardBrandLogo brand={mark} size={LOGO_SIZE} />
          ) : (
            <Icon name={(paymentMethod && icons[paymentMethod]) ?? "credit-card"} size="l" color="text" />
          )}
        </Box>
        <Box flex={1}>
          <Text variant="bodySmall">{name}</Text>
          {cameBack && !isEssentiallyZeroOrLess(cameBack) && (
            <Text variant="caption" color="text-secondary">
              {t("OrderFirstOrderDetails.PaymentMethodSection.CameBack", { amount: formatMoneyV2(cameBack) })}
            </Text>
          )}
        </Box>
        <Text variant="bodySmall">{formatMoneyV2(amount)}</Text>
      </HStack>
    </ConditionalTouchable>
  );
}
