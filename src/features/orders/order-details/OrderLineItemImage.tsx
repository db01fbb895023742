import { LineItemQuantity } from "@/features/feed/cards/product/LineItemQuantity";
import { Box } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { useResponsiveValues } from "./useResponsiveValues";

interface Props {
  image: ImageRecord | null;
  quantity: number | null;
}

/** What was ordered, and how many when it is more than one. */
export function OrderLineItemImage({ image, quantity }: Props) {
  const { imageSize } = useResponsiveValues();
  return (
    <Box testID="ORDER_LINE_ITEM_IMAGE">
      <LineItemImage image={image} imageSize={imageSize} borderRadius="radius-12" />
      {!!quantity && quantity > 1 && (
        <Box position="absolute" right={0} bottom={0} margin="space-8">
          <LineItemQuantity quantity={quantity} />
        </Box>
      )}
    </Box>
  );
}
