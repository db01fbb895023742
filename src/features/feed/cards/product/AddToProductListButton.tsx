import { t } from "@/core/i18n/translator";
import type { ProductModel } from "@/features/feed/types";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { AddRemoveFavoriteError, useFavorites } from "@/shop/lists/favorites";
import { useSavedToggle } from "@/shop/lists/useSavedToggle";

interface Props {
  product: Pick<ProductModel, "id" | "title" | "variantId" | "productListSubject" | "eventData">;
  isAdded?: boolean;
  /** Of the public profile whose list it is. */
  userHandle?: string;
  onPress?: () => void;
}

/** Puts a product into the list that its card is shown in, or takes it out. */
export const AddToProductListButton = (props: Props) => (
  // Lists hand their cards other products while they scroll: those start anew.
  <ProductToggle key={`${props.product.id} ${props.product.variantId}`} {...props} />
);

function ProductToggle({ product, isAdded = false, userHandle, onPress }: Props) {
  const { addFavorite, removeFavorite } = useFavorites();
  const { looksSaved, toggle } = useSavedToggle(isAdded, async (isWanted) => {
    onPress?.();

    const { id: productId, variantId, productListSubject, eventData } = product;
    if (!variantId || !productListSubject?.id) return AddRemoveFavoriteError;
    const item = {
      variantId,
      productId,
      brokerId: eventData.brokerId,
      listId: productListSubject.id,
      publicListId: productListSubject.publicId,
      recommendationFamily: eventData.recommendationFamily,
      recommendedSourceProductId: eventData.recommendedSourceProductId,
    };
    return isWanted
      ? addFavorite({ ...item, suppressDefaultListRefetch: true, userHandle })
      : removeFavorite(item);
  });

  return (
    <IconButton
      size="m"
      variant={looksSaved ? "primary" : "blurred"}
      name={looksSaved ? "checkmark" : "plus-sign"}
      overrideIconStyle={!looksSaved && { transform: [{ scale: 1.5 }] }}
      onPress={toggle}
      accessibilityLabel={t(`ProductLists.AddToProductListButton.${looksSaved ? "Remove" : "Add"}`, {
        productTitle: product.title,
      })}
    />
  );
}
