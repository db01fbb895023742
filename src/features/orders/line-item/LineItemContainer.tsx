import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { Box } from "@/shared/components/box/Box";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { DescriptionText } from "./DescriptionText";
import type { OrderLineItemFragment } from "./lineItem.generated";

/** One thing that was ordered: what it is, how many, and what they cost. */
export function LineItemContainer({ lineItem }: { lineItem: OrderLineItemFragment }) {
  const { flexDirection, maxLines } = useTextScaleSettings();
  const { image, productTitle, variantTitle, quantity, totalPrice } = lineItem;
  return (
    <Box flexDirection={flexDirection} gap="space-12">
      <LineItemImage image={image} />
      <Box flexGrow={1} flexShrink={1}>
        <Text variant="bodyTitleSmall" numberOfLines={maxLines(2)}>
          {productTitle}
        </Text>
        {!!variantTitle && <DescriptionText description={variantTitle} numberOfLines={maxLines(1)} />}
        {!!quantity && quantity > 1 && (
          <DescriptionText description={t("OrderManagement.LineItemCard.Quantity", { quantity })} />
        )}
      </Box>
      {totalPrice && <Text variant="bodyTitleSmall">{formatMoneyV2(totalPrice)}</Text>}
    </Box>
  );
}
