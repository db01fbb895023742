import { useSavedProductsActions } from "../host/useSavedProductsActions";
import { Heart, type HeartProps } from "./Heart";
import type { ShownProduct, ShownVariant } from "./records";

interface Props extends Pick<HeartProps, "variant" | "onFavoriteToggled"> {
  product: ShownProduct;
  /** Default: the product's own. */
  selectedProductVariant?: ShownVariant | null;
}

/** Saves a product to the user's favourites, or takes it out again. */
export function FavoritesButton({ product, selectedProductVariant, ...heart }: Props) {
  const { saveProduct, unsaveProduct } = useSavedProductsActions();
  const productVariantId = selectedProductVariant?.id ?? product.defaultVariantId;
  const rezeId = product.reze?.id;
  // Only a variant of a known store can be saved.
  if (!productVariantId || !rezeId) return null;
  const saved = { rezeId, productId: product.id, productVariantId };
  return (
    <Heart
      {...heart}
      variantId={productVariantId}
      title={product.title}
      isFavorited={!!(selectedProductVariant?.isFavorited ?? product.isFavorited)}
      save={(isFavorited) => (isFavorited ? saveProduct(saved) : unsaveProduct(saved))}
    />
  );
}
