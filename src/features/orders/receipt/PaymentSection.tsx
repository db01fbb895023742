import { PaymentMethod } from "@app/schema";
import { Fragment } from "react";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { CardBrandLogo, hasCardBrandLogo } from "@/features/pay/cards/CardBrandLogo";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import type { ReceiptPaymentFragment, TovoCashOrderDetailsQuery } from "./receipt.generated";
import { shownPayments, sumSourceAmount } from "./redemptionSums";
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
  const { tovoCashRedemptions, tovoCashEarned } = tovoCashOrderDetails ?? {};
  const payments = shownPayments(orderPayments, tovoCashRedemptions);
  const spent = sumSourceAmount(tovoCashRedemptions);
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
          <PaymentLine
            payment={payment}
            amount={payment.paymentMethod === PaymentMethod.tovo_cash ? spent : payment.paymentAmount}
          />
        </Fragment>
      ))}
      {tovoCashEarned && (
        <Box
          marginTop="space-16"
          padding="space-16"
          borderRadius="radius-12"
          backgroundColor="bg-fill-secondary"
        >
          <Text variant="bodySmall">
            {t("OrderFirstOrderDetails.PaymentMethodSection.CashEarned", {
              amount: formatMoneyV2(tovoCashEarned),
            })}
          </Text>
        </Box>
      )}
    </SubSection>
  );
}

const icons: Partial<Record<PaymentMethod, IconName>> = {
  tovo_cash: "tovo-cash",
  gift_card: "gift",
};

interface LineProps {
  payment: ReceiptPaymentFragment;
  amount: MoneyV2 | null | undefined;
}

function PaymentLine({ payment, amount }: LineProps) {
  const { paymentMethod, paymentMethodName, details, emvDetails } = payment;
  const showEmvDetails = useEmvDetailsSheet();
  const card = details?.__typename === "PaymentCard" ? details : undefined;
  const name = [paymentMethodName, card?.lastDigits && `···· ${card.lastDigits}`].filter(Boolean).join(" ");
  return (
    <ConditionalTouchable
      accessibilityLabel={`${name}, ${formatMoneyV2(amount)}`}
      accessibilityHint={t("OrderFirstOrderDetails.PaymentMethodSection.SlipA11yHint")}
      onPress={hasEmvDetails(emvDetails) ? () => showEmvDetails(emvDetails) : undefined}
    >
      <HStack alignItems="center" gap="space-12" paddingVertical="space-12">
        {card && hasCardBrandLogo(card.brand) ? (
          <CardBrandLogo brand={card.brand} size={32} />
        ) : (
          <Icon name={(paymentMethod && icons[paymentMethod]) ?? "credit-card"} size="l" color="text" />
        )}
        <Text variant="bodySmall" flex={1}>
          {name}
        </Text>
        <Text variant="bodySmall">{formatMoneyV2(amount)}</Text>
      </HStack>
    </ConditionalTouchable>
  );
}
