import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { useFeedNavigation } from "@/features/feed/navigation/useFeedNavigation";
import type { FeedCardProps } from "@/features/feed/registry";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { ListRow } from "@/shared/components/lists/ListRow";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

/** A product as a line of text with a small picture. */
export function ProductLineItemCard({ item }: FeedCardProps<"ProductLineItem">) {
  const { product } = item;
  const { generateTrackingId } = useFeedSectionContext();
  const { productViewed, productPressed } = useFeedTracking();
  const { goToProduct } = useFeedNavigation();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const open = () => {
    productPressed(item);
    goToProduct({ item: product });
  };
  return (
    <TrackingPixel
      id={generateTrackingId({ entityId: product.id, entityType: EntityType.Product })}
      onImpression={() => productViewed(item)}
    >
      <ListRow
        hideGutters
        paddingVertical="space-8"
        leftElement={<Avatar image={product.image} size="l" name={product.title} />}
        text={product.title}
        textVariant="bodySmall"
        // A price beside very large text would leave a word no room.
        subtext={isAccessibleFontScale ? product.price : product.rezeName}
        rightElement={
          !isAccessibleFontScale && (
            <Box alignItems="flex-end">
              <Text variant="bodySmallBold">{product.price}</Text>
              {product.hasDiscount && (
                <Text variant="caption" color="text-tertiary" textDecorationLine="line-through">
                  {product.originalPrice}
                </Text>
              )}
            </Box>
          )
        }
        onPress={open}
      />
    </TrackingPixel>
  );
}
