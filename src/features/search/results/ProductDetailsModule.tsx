import { EntityType } from "@/analytics/vocabulary";
import { ProductDetailsCard } from "@/features/feed/cards/product-details/ProductDetailsCard";
import { useFeedSheet } from "@/features/feed/sheet/feedSheetContext";
import type { ProductDetails } from "@/features/feed/types";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import type { SearchModule } from "../modular/searchModules";
import { useProductAds } from "./useProductAds";

/** Of what else is like a product, and who else sells it. */
const UPI_FEED_ID = "upi_cluster";

/** A product with its stores. */
export function ProductDetailsModule({ module }: { module: SearchModule<"ProductDetails"> }) {
  const { product, moduleId, ordinalPosition, yPos } = module;
  const { eventLogger } = useModularSearchAnalytics();
  const { adViewed, adPressed } = useProductAds();
  const { showSheet } = useFeedSheet();
  const seen = { moduleId, product, position: { ordinal: ordinalPosition, xPos: 0, yPos } };
  return (
    <ProductDetailsCard
      product={product}
      xPos={0}
      yPos={yPos}
      sectionYPos={yPos}
      handleView={() => {
        adViewed(product, { xPos: 0, yPos });
        eventLogger.onProductViewed(seen);
      }}
      handlePress={() => {
        adPressed(product);
        eventLogger.onProductTapped(seen);
      }}
      handleOnFooterCTAPress={() => {
        showSheet(moreLike(product));
        eventLogger.onProductTapped(seen, EntityType.ProductDetailsFooterCTA);
      }}
    />
  );
}

const moreLike = (product: ProductDetails) => ({
  options: {
    id: UPI_FEED_ID,
    args: JSON.stringify({
      universal_product_id: product.eventData.universalProductId,
      product_id: product.id,
    }),
    first: 6,
  },
  highlightedProduct: product,
});
