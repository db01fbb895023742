import { safeFireAndForget } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { keepQuestion } from "@/network/changes/openQuestions";
import { AddRemoveFavoriteError, type Favorites, type RemoveFavoriteOptions } from "@/shop/lists/favorites";
import { FavoriteRemoveDocument, type FavoriteRemoveMutation } from "./favorites.generated";
import { refetchLists, refetchSavedState, savedStateOf } from "./refetches";
import { dataOf, listChangeOf, type Tools } from "./tools";

const UNDO_TOAST_DURATION = 2250;

export async function removeFavorite(
  { client, toast, reports, hasSeveralLists, miniId }: Tools,
  { showUndo, ...options }: RemoveFavoriteOptions,
  addFavorite: Favorites["addFavorite"],
) {
  const { brokerId, productId, variantId, listId } = options;
  const forget = keepQuestion(savedStateOf(options));
  const data = await dataOf(
    client.mutate({
      mutation: FavoriteRemoveDocument,
      variables: { variantId, listId },
      update(cache, answer) {
        const item = removedItem(answer.data);
        // Lists leave out what the cache no longer has.
        if (item) cache.evict({ id: cache.identify(item) });
      },
    }),
  );
  const isRemoved = !!removedItem(data);
  if (isRemoved) {
    forget();
    if (hasSeveralLists) refetchLists(client, options);
    if (listId) reports.reportRemoveFromProductList(listChangeOf(options, listId));
    produceEventBusEvent("favorite_removed");
    if (showUndo) {
      toast.showCta({
        text: t("Favorites.Removed.Text"),
        ctaText: t("Favorites.Removed.Undo"),
        duration: UNDO_TOAST_DURATION,
        onCta: () => safeFireAndForget(() => addFavorite({ ...options, isUndo: true })),
      });
    }
  } else {
    // It may be gone already, after a lost answer or by another device.
    void refetchSavedState(client, options).then(forget);
    toast.showError(t("Favorites.ErrorRemoving"));
  }
  reports.reportFavoritesUnfavorite({ variantId, brokerId, productId, miniId });
  return isRemoved ? data?.productListRemoveItem : AddRemoveFavoriteError;
}

function removedItem(data: FavoriteRemoveMutation | null | undefined) {
  const payload = data?.productListRemoveItem;
  return payload?.userErrors.length ? undefined : payload?.deletedProductListItem;
}
