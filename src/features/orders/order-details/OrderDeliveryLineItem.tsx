import { formatMoneyV2 } from "@/core/money";
import { hasProductPage, useOpenBoughtProduct } from "@/features/orders/line-item/useOpenBoughtProduct";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { LineItemButtons } from "./LineItemButtons";
import { LineItemSubtitle } from "./LineItemSubtitle";
import { OrderLineItemImage } from "./OrderLineItemImage";
import type { BoughtFromFragment, OrderPageLineItemFragment } from "./orderContents.generated";
import { useResponsiveValues } from "./useResponsiveValues";

interface Props {
  lineItem: OrderPageLineItemFragment;
  order: { id: string; reze: BoughtFromFragment | null };
  isDelivered: boolean;
}

/** One thing of an order: what it is, what it cost, and once it has come, what can be done with it. */
export function OrderDeliveryLineItem({ lineItem, order: { id: orderId, reze }, isDelivered }: Props) {
  const openProduct = useOpenBoughtProduct();
  const { isTextBelowImage, numberOfLines } = useResponsiveValues();
  const { image, quantity, productTitle, variantTitle, sellingPlanName, totalPrice } = lineItem;
  const open = () => openProduct(lineItem, { orderId, reze });
  return (
    <Box gap="space-12">
      <ConditionalTouchable isListItem onPress={hasProductPage(lineItem, reze) ? open : undefined}>
        <Box
          gap="space-16"
          flexDirection={isTextBelowImage ? "column" : "row"}
          alignItems={isTextBelowImage ? "flex-start" : "center"}
        >
          <OrderLineItemImage image={image} quantity={quantity} />
          <Box flexShrink={1} alignSelf={isTextBelowImage ? "stretch" : undefined}>
            <Text variant="bodyTitleSmall" numberOfLines={numberOfLines}>
              {productTitle}
            </Text>
            <LineItemSubtitle firstSection={variantTitle} secondSection={sellingPlanName} />
            {totalPrice && (
              <Text variant="bodySmall" marginTop="space-8">
                {formatMoneyV2(totalPrice)}
              </Text>
            )}
          </Box>
        </Box>
      </ConditionalTouchable>
      {isDelivered && <LineItemButtons lineItem={lineItem} orderId={orderId} reze={reze} />}
    </Box>
  );
}
