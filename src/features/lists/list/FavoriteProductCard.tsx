import {
  DEFAULT_LONG_PRESS_ACTIONS,
  FAVORITED_LONG_PRESS_ACTIONS,
} from "@/features/feed/product-card/defaults";
import { ProductCard } from "@/features/feed/product-card/ProductCard";
import type { ProductModel } from "@/features/feed/types";

interface Props {
  product: ProductModel;
  onPress?: (product: ProductModel) => void;
  onView?: (product: ProductModel) => void;
}

/** A saved product in a grid. */
export const FavoriteProductCard = ({ product, onPress, onView }: Props) => (
  <ProductCard
    product={product}
    trackingId={`favorites-${product.id}-${product.eventData.xPos}-${product.eventData.yPos}`}
    // What is only in another list is no favourite.
    longPressActionKeys={product.isFavorite ? FAVORITED_LONG_PRESS_ACTIONS : DEFAULT_LONG_PRESS_ACTIONS}
    onPress={onPress}
    onImpression={onView}
  >
    <ProductCard.Reze label={product.rezeName} />
    <ProductCard.Title label={product.title} />
    <ProductCard.Price
      price={product.price}
      originalPrice={product.originalPrice}
      discounted={product.hasDiscount}
    />
    {product.variantTitle && <ProductCard.VariantTitle label={product.variantTitle} />}
    {product.addedByUser && <ProductCard.AddedByUser addedByUser={product.addedByUser} />}
  </ProductCard>
);
