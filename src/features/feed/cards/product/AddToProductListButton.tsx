import { useState } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useOnValueChange } from "@/core/state/hooks";
import type { ProductModel } from "@/features/feed/types";
import { changedNothing, useFavorites } from "@/features/lists/favorites";
import { IconButton } from "@/shared/components/buttons/IconButton";

interface Props {
  product: Pick<ProductModel, "id" | "variantId" | "productListSubject" | "eventData">;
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
  // Shows what the user wants before the server has answered.
  const [looksAdded, setLooksAdded] = useState(isAdded);
  useOnValueChange(isAdded, setLooksAdded);

  const toggle = async () => {
    setLooksAdded(!looksAdded);
    onPress?.();

    const { id: productId, variantId, productListSubject, eventData } = product;
    if (!variantId || !productListSubject?.id || !productListSubject.publicId) return;
    const item = {
      variantId,
      productId,
      brokerId: eventData.brokerId,
      listId: productListSubject.id,
      publicListId: productListSubject.publicId,
    };
    const answer = looksAdded
      ? await removeFavorite(item)
      : await addFavorite({ ...item, suppressDefaultListRefetch: true, userHandle });
    if (changedNothing(answer)) setLooksAdded(looksAdded);
  };

  return (
    <IconButton
      size="m"
      variant={looksAdded ? "primary" : "blurred"}
      name={looksAdded ? "checkmark" : "plus-sign"}
      overrideIconStyle={!looksAdded && { transform: [{ scale: 1.5 }] }}
      onPress={() => safeFireAndForget(toggle)}
      accessibilityLabel={t(
        isAdded ? "ProductLists.AddToProductListButton.Remove" : "ProductLists.AddToProductListButton.Add",
      )}
    />
  );
}
