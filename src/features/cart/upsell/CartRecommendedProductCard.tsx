import { RecommendationContext } from "@app/schema";
import type { CartRecommendation } from "@/features/cart/data/cart";
import { ProductCard } from "@/features/feed/product-card/ProductCard";
import { FAVORITE_OVERLAY_ITEM } from "@/features/feed/products/overlayItems";
import { productAsVariant, toProduct } from "@/features/feed/products/toProduct";
import type { DiscoveryProduct } from "@/features/feed/serverTypes";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";

/** A product that was offered, with its place in the sheet. */
export interface ShownRecommendation {
  eventData: { xPos: number; yPos: number; item: DiscoveryProduct };
  recommendationSource?: string | null;
}

interface Props {
  recommendedProduct: CartRecommendation;
  xPos: number;
  yPos: number;
  onProductViewed: (event: ShownRecommendation) => void;
  onProductPressed: (event: ShownRecommendation) => void;
}

/** A product that goes well with a cart. Its size and colour are chosen on its page. */
export function CartRecommendedProductCard({
  recommendedProduct: { id, discoveryProduct, storefrontVariant, recommendationSource },
  xPos,
  yPos,
  onProductViewed,
  onProductPressed,
}: Props) {
  const { cardWidth } = useCardWidth("GRID");
  const product = toProduct({
    product: discoveryProduct,
    variant: storefrontVariant,
    imageWidth: cardWidth,
    xPos,
    yPos,
    sectionData: { recommendationContext: RecommendationContext.SINGLE_BROKER },
    overlayItems: { bottomRight: FAVORITE_OVERLAY_ITEM },
  });
  const event = () => ({
    eventData: { xPos, yPos, item: productAsVariant(discoveryProduct, storefrontVariant) },
    recommendationSource,
  });
  return (
    <ProductCard
      product={product}
      trackingId={id}
      onImpression={() => onProductViewed(event())}
      onPress={() => onProductPressed(event())}
    >
      <ProductCard.Title label={product.title} />
      <ProductCard.Price
        price={product.price}
        originalPrice={product.originalPrice}
        discounted={product.hasDiscount}
      />
    </ProductCard>
  );
}
