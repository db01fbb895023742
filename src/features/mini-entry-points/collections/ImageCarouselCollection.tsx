import { Shelf } from "@/shared/components/shelf/Shelf";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { type CollectionImage, ImageUnit } from "./ImageUnit";
import type { OpenItem } from "./useOpenItem";

interface Props {
  images: readonly CollectionImage[];
  /** Default "m". */
  itemSize?: keyof typeof sizes;
  enableSpotlight?: boolean;
  onImagePress: OpenItem;
}

/** In points. */
const sizes = { m: 200, s: 162 };

export const ImageCarouselCollection = ({
  images,
  itemSize = "m",
  enableSpotlight = false,
  onImagePress,
}: Props) => (
  <ScreenWidthContainer>
    <Shelf
      testID="IMAGE_CAROUSEL_COLLECTION"
      data={images}
      keyExtractor={({ externalId }, index) => externalId || String(index)}
      renderItem={({ item, index }) => (
        <ImageUnit
          item={item}
          size={sizes[itemSize]}
          borderRadius="radius-12"
          enableSpotlight={enableSpotlight}
          onPress={onImagePress}
          testID={`IMAGE_CAROUSEL_COLLECTION_ITEM_${item.externalId || index}`}
        />
      )}
    />
  </ScreenWidthContainer>
);
