import { MiniImageCollectionEntryPointLayoutEnum } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { useEntryPoint, useEntryPointContext } from "@/features/mini-entry-points/context";
import { useOpenByPress } from "@/features/mini-entry-points/useOpenByPress";
import { ImageCarouselCollection } from "./ImageCarouselCollection";
import { ImageGridCollection } from "./ImageGridCollection";
import { ProductMediaCollectionSection } from "./ProductMediaCollectionSection";
import { useOpenItem } from "./useOpenItem";

/** On the home feed a grid stays small. */
const SHOWN_ON_HOME = 6;

/** Pictures from a mini. Each opens it there. */
export function ImageCollection() {
  const { layout, label, items } = useEntryPoint(
    "MiniImageCollectionEntryPoint",
    "MiniImageCollectionV2EntryPoint",
  );
  const { location } = useEntryPointContext();
  const openItem = useOpenItem();
  const openAll = useOpenByPress();
  const images = items ?? [];
  const isGrid = layout === MiniImageCollectionEntryPointLayoutEnum.GRID;

  if (location === "HOME_FEED") {
    return isGrid ? (
      <ImageGridCollection images={images.slice(0, SHOWN_ON_HOME)} onImagePress={openItem} />
    ) : (
      <ImageCarouselCollection images={images} itemSize="s" enableSpotlight onImagePress={openItem} />
    );
  }
  return (
    <ProductMediaCollectionSection
      title={label?.text ?? t("MinisPlatform.EntryPoints.ImageCollection.DefaultSectionTitle")}
      location={location}
      onCallToActionPress={openAll}
    >
      {isGrid ? (
        <ImageGridCollection images={images} onImagePress={openItem} />
      ) : (
        <ImageCarouselCollection images={images} onImagePress={openItem} />
      )}
    </ProductMediaCollectionSection>
  );
}
