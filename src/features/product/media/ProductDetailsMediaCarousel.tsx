import { useEffect, useRef } from "react";
import { useWindowDimensions } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { useActions } from "@/core/state/hooks";
import { useProductDetails } from "@/features/product/context";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Spacing } from "@/shared/components/theme/sizes";
import { MainSectionMediaCarousel } from "./MainSectionMediaCarousel";
import { filterSupportedMedia } from "./mediaItems";
import { useMediaImpressionTracking, type ViewedMedia } from "./useMediaReports";
import { Visible } from "./Visible";

interface Props {
  dropMediaShrinkValue: SharedValue<number>;
  /** How far the page is scrolled. */
  scrollY: SharedValue<number>;
}

/** The product's pictures and videos at the top of its page, or those of its drop. */
export function ProductDetailsMediaCarousel({ dropMediaShrinkValue, scrollY }: Props) {
  const details = useProductDetails();
  const { width } = useWindowDimensions();
  const product = details.product.value;
  const partialProduct = details.partialProduct.value;
  const media = details.media.value;
  const productId = product?.id ?? partialProduct?.id ?? "";
  const brokerId = product?.reze?.id ?? partialProduct?.reze?.id ?? "";
  const { onMediaItemVisible } = useMediaImpressionTracking({ productId, brokerId, listSize: media.length });

  const seenEarly = useRef<ViewedMedia>(undefined);
  const stayingIndex = media.findIndex(({ placeholderId }) => placeholderId);
  const stayingId = media[stayingIndex]?.id;

  const { send } = useActions(() => ({
    mediaViewed(viewed: ViewedMedia) {
      if (viewed.id === partialProduct?.media[0]?.id) seenEarly.current = viewed;
      else onMediaItemVisible(viewed, "split_screen");
    },
    visibilityChanged(isVisible: boolean) {
      // The user is on the way down, to the recommendations.
      if (!isVisible) details.feedDeferred.value = false;
    },
  }));

  // The card's picture has no id of its own until the product has loaded, and the list tells of it only once.
  useEffect(() => {
    if (!stayingId || !seenEarly.current) return;
    onMediaItemVisible({ ...seenEarly.current, id: stayingId, itemIndex: stayingIndex }, "split_screen");
  }, [stayingId, stayingIndex, onMediaItemVisible]);

  if (details.storefrontProductLoading.value && !partialProduct)
    return <ProductDetailsMediaCarouselPlaceholder />;
  if (!media.length) return null;
  const isDrop = details.showDropSection.value;
  const assets = isDrop ? filterSupportedMedia(product?.productDrop?.assets) : [];
  return (
    <Visible visibleThreshold={0.9} onVisible={send.visibilityChanged}>
      <MainSectionMediaCarousel
        media={assets.length ? assets : media}
        height={width * details.maxImageAspectRatio.value}
        brokerId={brokerId}
        productId={productId}
        onMediaViewed={send.mediaViewed}
        enableNavigation
        scaleValue={isDrop ? dropMediaShrinkValue : undefined}
        scrollY={scrollY}
      />
    </Visible>
  );
}

export function ProductDetailsMediaCarouselPlaceholder() {
  const { width } = useWindowDimensions();
  const side = width - 2 * Spacing["screen-margin"];
  return (
    <PlaceholderBox width={side} height={side} marginHorizontal="screen-margin" borderRadius="radius-12" />
  );
}
