import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { type AddFavoriteOptions, AddRemoveFavoriteError } from "@/features/lists/favorites";
import { refetchShown } from "@/network/hooks/refetchShown";
import { FavoriteAddDocument, type FavoriteAddMutation } from "./favorites.generated";
import { putFirstInList } from "./putFirstInList";
import { refetchLists, refetchSavedState } from "./refetches";
import { dataOf, type Tools } from "./tools";

export async function addFavorite(
  { client, toast, reports, hasSeveralLists, miniId }: Tools,
  options: AddFavoriteOptions,
) {
  const { brokerId, productId, variantId, variantImageUrl, listId, section, userHandle } = options;
  const { disableAnimation = false, isUndo = false, suppressDefaultListRefetch = false } = options;
  const announced = { variantId, variantImageUrl, disableAnimation };
  produceEventBusEvent("favorite_added_optimistic", announced);

  const data = await dataOf(
    client.mutate({
      mutation: FavoriteAddDocument,
      variables: { brokerId, variantId, listId },
      update(cache, answer) {
        const item = savedItem(answer.data);
        if (item) putFirstInList(cache, options, item);
      },
    }),
  );
  if (data && hasSeveralLists) refetchLists(client, options, !suppressDefaultListRefetch);
  // Also after a lost answer: the server may have saved it.
  void refetchSavedState(client, { brokerId, variantId });
  if (data && userHandle) refetchShown(client, "BuyerProfileQuery");

  const item = savedItem(data);
  const isSaved = !!item?.variant;
  if (isSaved) {
    produceEventBusEvent("favorite_added", { ...announced, productListItemId: item.id });
  } else {
    produceEventBusEvent("favorite_added_error", { variantId });
    toast.showError(t("Favorites.ErrorAdding"));
  }
  if (!listId) {
    reports.reportFavoritesFavorite({ variantId, brokerId, productId, section, isUndo, miniId });
  }
  return isSaved ? data?.productListAddItem : AddRemoveFavoriteError;
}

function savedItem(data: FavoriteAddMutation | null | undefined) {
  const payload = data?.productListAddItem;
  return payload?.userErrors.length ? undefined : payload?.productListItem;
}
