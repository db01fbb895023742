import { Children, type ReactNode, useMemo } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useActions } from "@/core/state/hooks";
import { type LongPressActionKey, useProductActions } from "@/features/feed/actions/productActions";
import { BlurredOverlay } from "@/features/feed/cards/product/BlurredOverlay";
import { ProductCardAddedByUserLabel } from "@/features/feed/cards/product/ProductCardAddedByUserLabel";
import { ProductCardImage } from "@/features/feed/cards/product/ProductCardImage";
import { ProductCardLabel, ProductCardVariantTitle } from "@/features/feed/cards/product/ProductCardLabel";
import { ProductCardPrice } from "@/features/feed/cards/product/ProductCardPrice";
import { ProductCardRating } from "@/features/feed/cards/product/ProductCardRating";
import { SpotlightTouchable } from "@/features/feed/cards/spotlight/SpotlightTouchable";
import type { ProductModel } from "@/features/feed/types";
import { useRecommendationFeedback } from "@/features/feedback/feedbackContext";
import { Box } from "@/shared/components/box/Box";
import {
  DEFAULT_LONG_PRESS_ACTIONS,
  DEFAULT_PRODUCT_CARD_IMAGE_ASPECT_RATIO,
  PRODUCT_CARD_TEST_ID,
} from "./defaults";
import { ImageOverlay } from "./ImageOverlay";

interface Props {
  product: ProductModel;
  /** Of the impression. */
  trackingId: string;
  onImpression?: (product: ProductModel) => void;
  onPress?: (product: ProductModel) => void;
  onLongPress?: (product: ProductModel) => void;
  longPressActionKeys?: readonly LongPressActionKey[];
  /** Width over height. */
  imageAspectRatio?: number;
  /** The rows under the picture. */
  children?: ReactNode;
}

/** Every list's card of a product. It is as wide as its parent. */
function ProductCardView({
  product,
  trackingId,
  onImpression,
  onPress,
  onLongPress,
  longPressActionKeys = DEFAULT_LONG_PRESS_ACTIONS,
  imageAspectRatio = DEFAULT_PRODUCT_CARD_IMAGE_ASPECT_RATIO,
  children,
}: Props) {
  const { goToProductPage, showProductUnhideSheet, adPressed, adViewed, getLongPressActions } =
    useProductActions();
  const { getBlurredProductSignal } = useRecommendationFeedback();
  const isHidden = useMemo(() => getBlurredProductSignal(product.id), [getBlurredProductSignal, product.id]);

  const { send } = useActions(() => ({
    view(seen: ProductModel) {
      adViewed(seen);
      onImpression?.(seen);
    },
    press() {
      if (isHidden.peek()) return showProductUnhideSheet(product);
      adPressed(product);
      goToProductPage({ item: product });
      onPress?.(product);
    },
    longPress() {
      if (isHidden.peek()) showProductUnhideSheet(product);
      else onLongPress?.(product);
    },
  }));

  const { image } = product;
  const hasRows = Children.toArray(children).length > 0;
  return (
    <TrackingPixel id={trackingId} eventData={product} onImpression={send.view}>
      <SpotlightTouchable
        id={product.id}
        testID={PRODUCT_CARD_TEST_ID}
        componentType="PRODUCT"
        isListItem
        accessibilityLabel={[product.title, product.price].filter(Boolean).join(", ")}
        actions={getLongPressActions({ product, longPressActionKeys })}
        triggerSpotlight={!isHidden.value}
        onPress={send.press}
        onCardPress={send.press}
        onLongPress={send.longPress}
      >
        <ProductCardImage
          uri={image?.url}
          altText={image?.altText}
          thumbhash={image?.thumbhash}
          thumbhashDataURL={image?.thumbhashDataURL}
          productId={product.id}
          rezeId={product.reze?.id}
          aspectRatio={imageAspectRatio}
          borderRadius="radius-12"
        />
        {hasRows && (
          <Box paddingTop="space-8" gap="space-2">
            {children}
          </Box>
        )}
      </SpotlightTouchable>
      {isHidden.value ? (
        <BlurredOverlay />
      ) : (
        <ImageOverlay
          product={product}
          overlayItems={product.overlayItems}
          imageAspectRatio={imageAspectRatio}
        />
      )}
    </TrackingPixel>
  );
}

export const ProductCard = Object.assign(ProductCardView, {
  Reze: ProductCardLabel,
  Title: ProductCardLabel,
  Rating: ProductCardRating,
  Price: ProductCardPrice,
  VariantTitle: ProductCardVariantTitle,
  LastPurchased: ProductCardLabel,
  AddedByUser: ProductCardAddedByUserLabel,
});
