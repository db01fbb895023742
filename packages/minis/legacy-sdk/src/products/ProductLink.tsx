import { findProductVariant, ProductLinkView, ProductTrackingPixel } from "@app/minis-sdk";
import { FavoritesButton, type FavoritesButtonProps } from "./FavoritesButton";
import { useStarColor } from "./ReviewStars";
import type { ShownProduct } from "./records";
import { TouchableProduct, type TouchableProductProps } from "./TouchableProduct";

interface ProductLinkProps
  extends Pick<TouchableProductProps, "attribution" | "onPress">,
    Pick<FavoritesButtonProps, "rezeId" | "onFavoriteToggled"> {
  product: ShownProduct & { reviewAnalytics?: { averageRating?: number | null } | null };
}

/** A row that opens a product. */
export function ProductLink({ product, rezeId, attribution, onPress, onFavoriteToggled }: ProductLinkProps) {
  const variant = findProductVariant(product);
  return (
    <ProductTrackingPixel productId={product.id} sectionId="PRODUCT_LINK">
      <ProductLinkView
        imageUrl={variant?.image?.url}
        title={product.title}
        variantPrice={variant ?? {}}
        reducedColor="highlights-discounted"
        rating={product.reviewAnalytics?.averageRating}
        starColor={useStarColor()}
        heart={
          variant && (
            <FavoritesButton
              variant="inline"
              rezeId={rezeId}
              productId={product.id}
              title={product.title}
              productVariant={variant}
              onFavoriteToggled={onFavoriteToggled}
            />
          )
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
