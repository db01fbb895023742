import { PaymentMethod } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { isEssentiallyZeroOrLess } from "@/core/money";
import { sumSourceAmount } from "@/features/orders/receipt/redemptionSums";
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
  /** The order is still being filled in. */
  isLoading: boolean;
}

/** What was paid, and how. */
export function PriceDetails({ payment, isLoading }: Props) {
  if (!payment) return <RightElementPlaceholder />;
  return (
    <OrderConfirmationPriceDetails
      displayedTotalPrice={payment.totalPriceAfterOfferApplied}
      orderPayments={payment.orderPayments ?? []}
      tovoCashRedemptions={payment.tovoCashRedemptions ?? []}
      isLoading={isLoading}
    />
  );
}

interface PriceLinesProps {
  displayedTotalPrice: Payment["totalPriceAfterOfferApplied"];
  orderPayments?: readonly ConfirmedPaymentFragment[];
  tovoCashRedemptions?: readonly ConfirmedRedemptionFragment[];
  /** What it was paid with may still come. */
  isLoading?: boolean;
}

export function OrderConfirmationPriceDetails({
  displayedTotalPrice,
  orderPayments = [],
  tovoCashRedemptions = [],
  isLoading = false,
}: PriceLinesProps) {
  const payments = orderPayments.filter(({ paymentMethod }) => paymentMethod !== PaymentMethod.tovo_cash);
  // What an offer added to the cash is off the total already.
  const cash = sumSourceAmount(tovoCashRedemptions);
  const hasSpentCash = !!cash && !isEssentiallyZeroOrLess(cash);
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
      {hasSpentCash && (
        <OrderPricingContainer
          description={t("Checkout.OrderConfirmation.PriceDetails.TovoCashTitle")}
          price={cash}
          descriptionColor="text-secondary"
          priceColor="text-secondary"
        />
      )}
      {isLoading && !payments.length && !hasSpentCash && (
        <PlaceholderBox isText height={20} borderRadius="radius-12" />
      )}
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
