import { PaymentMethod, RedemptionTypeEnum } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import type { ConfirmedPaymentFragment, ConfirmedRedemptionFragment } from "./confirmation.generated";
import { OrderPricingContainer } from "./OrderPricingContainer";
import type { ConfirmedOrder } from "./useOrderDetailsQuery";

type Payment = Pick<ConfirmedOrder, "totalPriceAfterOfferApplied" | "orderPayments" | "tovoCashRedemptions">;

interface Props {
  payment: Payment | null | undefined;
  hasErrorLoadingOrderId?: boolean;
}

/** What was paid, and how. */
export function PriceDetails({ payment, hasErrorLoadingOrderId }: Props) {
  if (!payment) return <RightElementPlaceholder />;
  return (
    <OrderConfirmationPriceDetails
      displayedTotalPrice={payment.totalPriceAfterOfferApplied}
      orderPayments={payment.orderPayments ?? []}
      tovoCashRedemptions={payment.tovoCashRedemptions ?? []}
      hasErrorLoadingOrderId={hasErrorLoadingOrderId}
    />
  );
}

interface PriceLinesProps {
  displayedTotalPrice: Payment["totalPriceAfterOfferApplied"];
  orderPayments?: readonly ConfirmedPaymentFragment[];
  tovoCashRedemptions?: readonly ConfirmedRedemptionFragment[];
  /** Nothing more is awaited. */
  hasErrorLoadingOrderId?: boolean;
}

export function OrderConfirmationPriceDetails({
  displayedTotalPrice,
  orderPayments = [],
  tovoCashRedemptions = [],
  hasErrorLoadingOrderId = false,
}: PriceLinesProps) {
  const payments = orderPayments.filter(({ paymentMethod }) => paymentMethod !== PaymentMethod.tovo_cash);
  const cash = tovoCashRedemptions.filter(
    ({ redemptionType }) => redemptionType === RedemptionTypeEnum.STANDARD_TOVO_CASH,
  );
  const isAwaiting = payments.length + cash.length === 0 && !hasErrorLoadingOrderId;
  return (
    <VStack testID="order-confirmation-price-details" gap="space-8">
      <OrderPricingContainer
        description={t("Checkout.OrderConfirmation.PriceDetails.TotalTitle")}
        price={displayedTotalPrice}
        descriptionColor="text"
        priceColor="text"
      />
      {payments.map((payment) => (
        <OrderPricingContainer
          key={payment.id}
          description={nameOf(payment)}
          price={payment.paymentAmount}
          descriptionColor="text-secondary"
          priceColor="text-secondary"
        />
      ))}
      {cash.map(({ id, destinationAmount }) => (
        <OrderPricingContainer
          key={id}
          description={t("Checkout.OrderConfirmation.PriceDetails.TovoCashTitle")}
          price={destinationAmount}
          descriptionColor="text-secondary"
          priceColor="text-secondary"
        />
      ))}
      {isAwaiting && <PlaceholderBox isText height={20} borderRadius="radius-12" />}
    </VStack>
  );
}

function nameOf({ paymentMethodName, details }: ConfirmedPaymentFragment) {
  const lastDigits = details?.__typename === "PaymentCard" && details.lastDigits;
  return [paymentMethodName, lastDigits && `···· ${lastDigits}`].filter(Boolean).join(" ");
}

export const RightElementPlaceholder = () => (
  <Box>
    <Text variant="bodySmall">{t("Checkout.OrderConfirmation.PriceDetails.TotalTitle")}</Text>
    <PlaceholderBox isText height={20} marginTop="space-4" borderRadius="radius-12" />
  </Box>
);
