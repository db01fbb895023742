import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { AddRemoveFavoriteError, type MoveToFavoritesOptions } from "@/shop/lists/favorites";
import { FavoriteAddFromCartDocument } from "./favorites.generated";
import { putFirstInList } from "./putFirstInList";
import { refetchUserLists } from "./refetches";
import { dataOf, type Tools } from "./tools";

export async function moveToFavorites(
  { client, toast, reports, snackBars, hasSeveralLists }: Tools,
  { cart, cartLineItem, section, disableAnimation = false }: MoveToFavoritesOptions,
) {
  const { id: variantId, variantImage, product } = cartLineItem.productVariant;
  const brokerId = cart.reze.id;
  const variantImageUrl = variantImage?.image?.url;
  if (variantImageUrl) {
    produceEventBusEvent("favorite_added_optimistic", { variantId, disableAnimation, variantImageUrl });
  }

  const data = await dataOf(
    client.mutate({
      mutation: FavoriteAddFromCartDocument,
      variables: { brokerId, variantId },
      update(cache, answer) {
        const item = answer.data?.productListAddItemFromCart?.productListItem;
        if (item) putFirstInList(cache, {}, item);
      },
    }),
  );
  if (data && hasSeveralLists) void refetchUserLists(client);

  const payload = data?.productListAddItemFromCart;
  const productListItemId = payload?.productListItem?.id;
  if (productListItemId) {
    const announced = { variantId, variantImageUrl, disableAnimation: false };
    produceEventBusEvent("favorite_added", { ...announced, productListItemId });
    snackBars.showSaved({ productTitle: product.title ?? undefined, imageUrl: variantImageUrl });
  } else {
    toast.showError(t("Favorites.ErrorMoving"));
  }
  produceEventBusEvent("removed_from_cart");
  reports.reportFavoritesFavorite({ variantId, brokerId, productId: product.id, section });
  return productListItemId ? payload : AddRemoveFavoriteError;
}
