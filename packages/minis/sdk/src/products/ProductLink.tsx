import { ProductTrackingPixel } from "../impressions/ProductTrackingPixel";
import { checkTrustedDomain } from "../trust";
import { FavoritesButton } from "./FavoritesButton";
import type { HeartProps } from "./Heart";
import { ProductLinkView } from "./ProductLinkView";
import type { ShownProduct } from "./records";
import { TouchableProduct, type TouchableProductProps } from "./TouchableProduct";

interface Props
  extends Pick<TouchableProductProps, "attribution" | "onPress">,
    Pick<HeartProps, "onFavoriteToggled"> {
  product: ShownProduct & { reviewAnalytics?: { averageRating?: number | null } | null };
  /** Default: the product's own store. */
  rezeId?: string;
}

/** A row that opens a product. */
export function ProductLink({ product, rezeId, attribution, onPress, onFavoriteToggled }: Props) {
  const imageUrl = product.featuredImage?.url;
  const reze = rezeId ? { id: rezeId } : product.reze;
  return (
    <ProductTrackingPixel productId={product.id} sectionId="PRODUCT_LINK">
      <ProductLinkView
        imageUrl={checkTrustedDomain(imageUrl) ? imageUrl : null}
        title={product.title}
        variantPrice={product}
        rating={product.reviewAnalytics?.averageRating}
        heart={
          <FavoritesButton
            variant="inline"
            product={{ ...product, reze }}
            onFavoriteToggled={onFavoriteToggled}
          />
        }
        renderTouchable={(row) => (
          <TouchableProduct product={product} attribution={attribution} onPress={onPress}>
            {row}
          </TouchableProduct>
        )}
      />
    </ProductTrackingPixel>
  );
}
