import type { ApolloClient } from "@apollo/client";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { productListVariables } from "@/features/lists/listQueries";
import { ProductListQueryDocument } from "@/features/lists/productLists.generated";
import { keepQuestion } from "@/network/changes/openQuestions";
import { refetchShown } from "@/network/hooks/refetchShown";
import { type AddFavoriteOptions, AddRemoveFavoriteError } from "@/shop/lists/favorites";
import { FavoriteAddDocument, type FavoriteAddMutation } from "./favorites.generated";
import { putFirstInList } from "./putFirstInList";
import { refetchLists, refetchSavedState, savedStateOf } from "./refetches";
import { dataOf, listChangeOf, type Tools } from "./tools";

export async function addFavorite(
  { client, toast, reports, snackBars, hasSeveralLists, miniId }: Tools,
  options: AddFavoriteOptions,
) {
  const { brokerId, productId, variantId, productTitle, variantImageUrl, listId, section, userHandle } =
    options;
  const { disableAnimation = false, isUndo = false, suppressDefaultListRefetch = false } = options;
  const announced = { variantId, variantImageUrl, disableAnimation };
  produceEventBusEvent("favorite_added_optimistic", announced);

  const forget = keepQuestion(savedStateOf(options));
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
  void refetchSavedState(client, options).then(forget);
  if (data && userHandle) refetchShown(client, "BuyerProfileQuery");

  const item = savedItem(data);
  const isSaved = !!item?.variant;
  if (isSaved) {
    produceEventBusEvent("favorite_added", { ...announced, productListItemId: item.id });
    if (!listId && !isUndo) {
      void isOnlyFavorite(client).then(
        (isOnly) => isOnly && snackBars.showFirstSave({ productTitle, imageUrl: variantImageUrl }),
      );
    }
  } else {
    produceEventBusEvent("favorite_added_error", { variantId });
    toast.showError(t("Favorites.ErrorAdding"));
  }
  if (!listId) {
    reports.reportFavoritesFavorite({ variantId, brokerId, productId, section, isUndo, miniId });
  } else if (isSaved) {
    reports.reportAddToProductList(listChangeOf(options, listId));
  }
  return isSaved ? data?.productListAddItem : AddRemoveFavoriteError;
}

/** Who has saved nothing before doesn't know where to find it. */
async function isOnlyFavorite(client: ApolloClient) {
  const favorites = { query: ProductListQueryDocument, variables: productListVariables({}) };
  const data = await dataOf(client.query(favorites));
  return data?.productList?.listItems?.nodes.length === 1;
}

function savedItem(data: FavoriteAddMutation | null | undefined) {
  const payload = data?.productListAddItem;
  return payload?.userErrors.length ? undefined : payload?.productListItem;
}
