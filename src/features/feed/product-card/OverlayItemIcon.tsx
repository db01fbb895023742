import { AddToProductListButton } from "@/features/feed/cards/product/AddToProductListButton";
import { LineItemQuantity } from "@/features/feed/cards/product/LineItemQuantity";
import { type IconOverlayItem, OverlayItemIconKind, type ProductModel } from "@/features/feed/types";
import { FavoritesButton } from "@/shop/lists/FavoritesButton";
import { ProductAddToCartButton } from "./ProductAddToCartButton";
import { ProductRemoveButton } from "./ProductRemoveButton";
import { SimilarToButton } from "./SimilarToButton";

interface Props {
  item: IconOverlayItem;
  product: ProductModel;
}

/** Draws nothing for an item that lacks what its button needs. */
export function OverlayItemIcon({ item, product }: Props) {
  const { id, title, variantId, image, isFavorite, eventData } = product;
  const { brokerId, sectionId } = eventData;
  switch (item.kind) {
    case OverlayItemIconKind.FAVORITE:
      return variantId ? (
        <FavoritesButton
          brokerId={brokerId}
          productId={id}
          productTitle={title}
          variantId={variantId}
          variantImageUrl={image?.url}
          section={sectionId}
          isFavorite={isFavorite}
          size="medium"
          showUndo={item.showUndo}
        />
      ) : null;
    case OverlayItemIconKind.REMOVE:
      return <ProductRemoveButton productId={id} productTitle={title} />;
    case OverlayItemIconKind.ADD_TO_CART:
      return variantId ? (
        <ProductAddToCartButton brokerId={brokerId} variantId={variantId} variantImageUrl={image?.url} />
      ) : null;
    case OverlayItemIconKind.QUANTITY:
      return item.label ? (
        <LineItemQuantity quantity={item.label} backgroundColor="bg-fill-inverse" textColor="text-inverse" />
      ) : null;
    case OverlayItemIconKind.SIMILAR_TO:
      return item.onPress ? (
        <SimilarToButton onPress={item.onPress} showTeachingPrompt={item.showTeachingPrompt} faded />
      ) : null;
    case OverlayItemIconKind.ADD_TO_PRODUCT_LIST:
      return <AddToProductListButton product={product} isAdded={item.isAdded} onPress={item.onPress} />;
    default:
      return null;
  }
}
