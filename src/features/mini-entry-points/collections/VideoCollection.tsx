import { t } from "@/core/i18n/translator";
import { useEntryPoint, useEntryPointContext } from "@/features/mini-entry-points/context";
import { useEntryPointNavigation } from "@/features/mini-entry-points/useEntryPointNavigation";
import { ProductMediaCollectionSection } from "./ProductMediaCollectionSection";
import { useOpenItem } from "./useOpenItem";
import { VideoCollectionView } from "./VideoCollectionView";

const SHOWN = 6;

/** The products of these pages are known, or beside the point. */
const withoutProducts: readonly string[] = ["PRODUCT_PAGE", "HOME_FEED", "STORE_PAGE"];

/** Videos from a mini. Each opens it there. */
export function VideoCollection() {
  const { label, items } = useEntryPoint("MiniVideoCollectionEntryPoint", "MiniVideoCollectionV2EntryPoint");
  const { location } = useEntryPointContext();
  const openItem = useOpenItem();
  const openMini = useEntryPointNavigation();
  const isOnHome = location === "HOME_FEED";
  const videos = (
    <VideoCollectionView
      items={(items ?? []).slice(0, SHOWN)}
      onItemPress={openItem}
      showProductDetails={!withoutProducts.includes(location)}
      enableSpotlight={isOnHome}
      showViewAllTile={isOnHome}
    />
  );
  if (isOnHome) return videos;
  return (
    <ProductMediaCollectionSection
      title={label?.text ?? t("MinisPlatform.EntryPoints.VideoCollection.DefaultSectionTitle")}
      location={location}
      onCallToActionPress={() => openMini()}
    >
      {videos}
    </ProductMediaCollectionSection>
  );
}
