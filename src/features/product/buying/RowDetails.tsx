import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import {
  formatInterval,
  formatRecurringPayment,
  hasMultiplePriceAdjustments,
} from "@/features/cart/sellingPlans";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { ProductPriceLine } from "@/shop/product/ProductPriceLine";
import type { ProductSellingPlanFragment } from "@/shop/product/sellingPlan.generated";

export interface PlanPricing {
  price?: MoneyV2 | null;
  originalPrice?: MoneyV2 | null;
  badgeText?: string;
  prepaidPrice?: MoneyV2 | null;
  sellingPlan?: ProductSellingPlanFragment["sellingPlan"];
}

/** A way to buy with what it costs. */
export function RowDetails({
  pickerType,
  price,
  originalPrice,
  badgeText,
  prepaidPrice,
  sellingPlan,
}: PlanPricing & { pickerType: string }) {
  const { interval, intervalCount } = sellingPlan?.billingPolicy ?? {};
  const adjustments = sellingPlan?.priceAdjustments;
  return (
    <Box gap="space-2">
      <HStack alignItems="center" gap="space-4" flexWrap="wrap">
        <Text variant="bodyTitleLarge">{pickerType}</Text>
        {!!badgeText && (
          <Box
            testID="DISCOUNT_BADGE"
            backgroundColor="bg-fill-fixed-dark"
            paddingHorizontal="space-4"
            paddingVertical="space-2"
            borderRadius="radius-4"
          >
            <Text testID="DISCOUNT_BADGE_TEXT" variant="badgeBold" color="text-fixed-light">
              {badgeText}
            </Text>
          </Box>
        )}
      </HStack>
      {price && (
        <ProductPriceLine
          price={price}
          originalPrice={originalPrice}
          textVariant="bodyTitleSmall"
          textColor="text-secondary"
        />
      )}
      {prepaidPrice && (
        <Text variant="caption" color="text-secondary">
          {`${formatMoneyV2(prepaidPrice)}/${formatInterval(interval, intervalCount)}`}
        </Text>
      )}
      {hasMultiplePriceAdjustments(adjustments) && price && originalPrice && (
        <Text variant="caption" color="text-secondary" marginRight="space-64">
          {t("Products.Subscriptions.RecurringPayments.MultiplePayments", {
            firstPaymentPrice: formatMoneyV2(price),
            recurringPaymentPrice: formatRecurringPayment(originalPrice, adjustments?.[1]?.adjustmentValue),
            interval: formatInterval(interval, intervalCount),
            count: adjustments?.[0]?.orderCount || 1,
            intervalCount,
          })}
        </Text>
      )}
    </Box>
  );
}
