import { useState } from "react";
import { ScrollView } from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { useProductActions } from "@/features/feed/actions/productActions";
import { ProductCardPrice } from "@/features/feed/cards/product/ProductCardPrice";
import { ProductCardRating } from "@/features/feed/cards/product/ProductCardRating";
import { SpotlightTouchable } from "@/features/feed/cards/spotlight/SpotlightTouchable";
import { DEFAULT_LONG_PRESS_ACTIONS } from "@/features/feed/product-card/defaults";
import { ImageOverlay } from "@/features/feed/product-card/ImageOverlay";
import type { OverlayItem, OverlayItems, ProductDetails } from "@/features/feed/types";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { HStack } from "@/shared/components/layout/Stack";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";

interface Place {
  xPos: number;
  yPos: number;
}

interface Props extends Place {
  product: ProductDetails;
  /** The row of the section around it: another section can have the same product in the same place. */
  sectionYPos: number;
  handleView: () => void;
  handlePress: (place: Place) => void;
  handleLongPress?: () => void;
  /** The card has a button of its own with it. */
  handleOnFooterCTAPress?: (place: Place) => void;
}

/** A product with all its pictures, its stores, reviews and price. */
export function ProductDetailsCard({
  product,
  xPos,
  yPos,
  sectionYPos,
  handleView,
  handlePress,
  handleLongPress,
  handleOnFooterCTAPress,
}: Props) {
  const { goToProductPage, getLongPressActions } = useProductActions();
  const { reviews } = product;
  const open = () => {
    handlePress({ xPos, yPos });
    goToProductPage({ item: product });
  };

  return (
    <TrackingPixel
      id={`ProductDetailsCard-${product.id}-${sectionYPos}-${yPos}-${xPos}`}
      onImpression={handleView}
    >
      <SpotlightTouchable
        id={product.id}
        componentType="PRODUCT"
        triggerSpotlight
        actions={getLongPressActions({ product, longPressActionKeys: DEFAULT_LONG_PRESS_ACTIONS })}
        onCardPress={open}
        isListItem
        accessibilityLabel={product.title}
        onPress={open}
        onLongPress={handleLongPress}
      >
        <Card padding="space-0" borderRadius="radius-16" borderColor="border-image" overflow="hidden">
          {/* A reused card begins with the first picture of its next product. */}
          <Pictures key={product.id} images={product.productImages} />
          <Box padding="space-12" gap="space-4">
            <Text variant="bodyTitleSmall" numberOfLines={2}>
              {product.title}
            </Text>
            {reviews && <ProductCardRating averageRating={reviews.averageRating} count={reviews.count} />}
            <ProductCardPrice
              price={product.priceRange ?? product.price}
              originalPrice={product.originalPrice}
              discounted={product.hasDiscount && !product.priceRange}
              textVariant="bodySmall"
            />
            <Stores product={product} />
            {handleOnFooterCTAPress && (
              <Button
                size="s"
                variant="tertiary"
                text={t("ProductDetailsCard.View")}
                onPress={() => handleOnFooterCTAPress({ xPos, yPos })}
              />
            )}
          </Box>
        </Card>
      </SpotlightTouchable>
      <ImageOverlay product={product} overlayItems={overlayItemsOf(product)} imageAspectRatio={1} />
    </TrackingPixel>
  );
}

/** Those that the server wants there, and in the first corner what the store offers, if none of them says so. */
function overlayItemsOf({ incentiveBadgeProps: offer, overlayItems = {} }: ProductDetails): OverlayItems {
  const says = (item: OverlayItem) => item.type === "badge" && item.label === offer?.badgeText;
  if (!offer || Object.values(overlayItems).some(says)) return overlayItems;
  const { badgeVariant: variant, badgeText: label, badgeAccessibilityLabel: accessibilityLabel } = offer;
  return { topLeft: { type: "badge", variant, label, accessibilityLabel }, ...overlayItems };
}

function Pictures({ images }: { images: readonly ImageRecord[] }) {
  const [width, setWidth] = useState(0);
  return (
    <Box
      aspectRatio={1}
      backgroundColor="bg-fill-placeholder"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
        {width > 0 &&
          images.map((image) => (
            <ProductImage
              key={image.url}
              uri={resizeImageForPixelRatio(image, width)}
              thumbhash={image.thumbhash}
              style={{ width, height: width }}
            />
          ))}
      </ScrollView>
    </Box>
  );
}

/** Who sells it: the one store's name, or how many there are. */
function Stores({ product: { rezeLogos, rezeName, rezeCount = 1 } }: { product: ProductDetails }) {
  const name = rezeCount > 1 ? t("ProductDetailsCard.Stores", { count: rezeCount }) : rezeName;
  if (!name) return null;
  return (
    <HStack gap="space-4" alignItems="center">
      {rezeLogos?.map((logo) => (
        <Avatar key={logo.url} image={logo} size="xxs" />
      ))}
      <Text variant="caption" color="text-secondary" numberOfLines={1} flexShrink={1}>
        {name}
      </Text>
    </HStack>
  );
}
