import { memo } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { LoopingVideo } from "@/shared/components/video/LoopingVideo";
import type { VideoCollectionItemFragment } from "@/shop/minis/entry-points/entryPoints.generated";
import { ContentCreatorOverlay } from "./ContentCreatorOverlay";
import { CARD_HEIGHT, CARD_WIDTH } from "./cardSize";
import { ItemTouchable } from "./ItemTouchable";
import { ProductDetails } from "./ProductDetails";
import type { OpenItem } from "./useOpenItem";

interface Props {
  item: VideoCollectionItemFragment;
  showProductDetails: boolean;
  /** It may play: one of a collection at a time. */
  isActive: boolean;
  enableSpotlight: boolean;
  onPress: OpenItem;
}

export const VideoCollectionItem = memo(function VideoCollectionItem({
  item: { externalId, videoUrl, previewImage, fallbackImage, contentCreator, relatedProducts },
  showProductDetails,
  isActive,
  enableSpotlight,
  onPress,
}: Props) {
  const poster = fallbackImage ?? previewImage;
  const product = relatedProducts?.[0];
  return (
    <Box width={CARD_WIDTH}>
      <ItemTouchable
        externalId={externalId}
        enableSpotlight={enableSpotlight}
        accessibilityLabel={
          poster?.altText ||
          (contentCreator?.name
            ? t("MinisPlatform.EntryPoints.Item.VideoByA11yLabel", { name: contentCreator.name })
            : t("MinisPlatform.EntryPoints.Item.VideoA11yLabel"))
        }
        onPress={() => onPress(externalId, videoUrl ?? poster?.url)}
      >
        <Box
          width={CARD_WIDTH}
          height={CARD_HEIGHT}
          overflow="hidden"
          borderRadius="radius-12"
          backgroundColor="bg-fill-placeholder"
        >
          <FastImageBox
            source={{ uri: resizeImageForPixelRatio(poster, CARD_HEIGHT) ?? undefined }}
            thumbhash={poster?.thumbhash}
            width="100%"
            height="100%"
          />
          {isActive && !!videoUrl && <LoopingVideo url={videoUrl} />}
          {contentCreator && <ContentCreatorOverlay contentCreator={contentCreator} />}
        </Box>
      </ItemTouchable>
      {showProductDetails && product && <ProductDetails product={product} />}
    </Box>
  );
});
