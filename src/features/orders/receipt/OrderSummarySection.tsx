import { PaymentMethod } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { OrderPricingContainer } from "@/features/orders/confirmation/OrderPricingContainer";
import { LineItemContainer } from "@/features/orders/line-item/LineItemContainer";
import { Box } from "@/shared/components/box/Box";
import { Divider } from "@/shared/components/layout/Divider";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useCopyToClipboard } from "@/shop/orders/useCopyToClipboard";
import { buildPricingLines, type PricingLine } from "./pricingLines";
import type { ReceiptFragment, ReceiptRedemptionFragment } from "./receipt.generated";
import { sumOrderPayments } from "./redemptionSums";

interface Props {
  order: ReceiptFragment;
  tovoCashRedemptions?: readonly ReceiptRedemptionFragment[] | null;
}

/** What was bought, when, and what it came to. */
export function OrderSummarySection({ order, tovoCashRedemptions }: Props) {
  const { id, orderNumber, createdAt, lineItems, orderPayments } = order;
  const copyOrderNumber = useCopyToClipboard({
    text: orderNumber,
    pageType: PageType.OrderReceipt,
    toastMsg: t("OrderFirstOrderDetails.OrderNumberCopied"),
    orderId: id,
  });
  const giftCards = sumOrderPayments(orderPayments, PaymentMethod.gift_card);
  return (
    <VStack gap="space-24">
      <OrderReceiptOrderNumber
        orderNumber={orderNumber}
        createdAt={createdAt}
        onCopyOrderNumber={() => void copyOrderNumber()}
      />
      <VStack gap="space-12">
        {lineItems?.nodes.map((lineItem) => (
          <LineItemContainer key={lineItem.id} lineItem={lineItem} />
        ))}
      </VStack>
      <OrderReceiptPricingLines lines={buildPricingLines({ order, tovoCashRedemptions })} />
      {giftCards && (
        <Text variant="bodySmall" color="text-secondary">
          {t("OrderFirstOrderDetails.GiftCards", {
            count: giftCards.count,
            amount: formatMoneyV2(giftCards.total),
          })}
        </Text>
      )}
    </VStack>
  );
}

interface NumberProps extends Pick<ReceiptFragment, "orderNumber" | "createdAt"> {
  onCopyOrderNumber: () => void;
}

/** A long press copies the number; a screen reader's press too, since it has no other. */
function OrderReceiptOrderNumber({ orderNumber, createdAt, onCopyOrderNumber }: NumberProps) {
  if (!orderNumber) return null;
  const label = t("OrderFirstOrderDetails.OrderNumber", { orderNumber });
  return (
    <Box>
      <Touchable
        testID="COPY_ORDER_TOUCHABLE_LONG_PRESS"
        accessibilityRole="button"
        accessibilityLabel={`${label}. ${t("OrderFirstOrderDetails.CopyOrderNumberA11yLabel")}`}
        accessibilityActions={[{ name: "activate" }]}
        onAccessibilityAction={onCopyOrderNumber}
        hitSlop={HIT_SLOP_5}
        onLongPress={onCopyOrderNumber}
      >
        <Text variant="subtitle">{label}</Text>
      </Touchable>
      {createdAt && (
        <Text variant="bodySmall" color="text-tertiary">
          {format(createdAt, "MMMM d, yyyy")}
        </Text>
      )}
    </Box>
  );
}

const OrderReceiptPricingLines = ({ lines }: { lines: readonly PricingLine[] }) => (
  <Box>
    {lines.map(({ description, color, extraSeparated, ...line }, index) => (
      <Box key={description} paddingTop={extraSeparated ? "space-16" : undefined}>
        {extraSeparated && <Divider variant="list_divider" />}
        <OrderPricingContainer
          description={description}
          priceColor={color}
          marginTop={index === 0 ? "space-0" : extraSeparated ? "space-16" : "space-8"}
          {...line}
        />
      </Box>
    ))}
  </Box>
);
