import { createFavoriteActionType } from "@/analytics/buyerEvents/actions";
import { InteractionType, ProductListAction } from "@/analytics/vocabulary";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { safeParseInt } from "@/core/lib/integers";
import type { Pipelines } from "./useFavoritesEventReporting";

interface SavedVariant {
  variantId: string;
  /** Of the store that sells it. */
  brokerId: string;
  productId: string;
}

interface FavoriteReport extends SavedVariant {
  section?: string;
  /** The handle of the mini that it happened in. */
  miniId?: string;
}

interface ListChange extends SavedVariant {
  listIds: string[];
  recommendationFamily?: string;
  recommendedSourceProductId?: string;
}

/** Saving products and taking them out again. */
export function favoriteReports({ reportEvent, page, buyer }: Pipelines) {
  function reportQuilletFavoriteProduct({
    action,
    variantId,
    section = "",
    miniId,
    ...ids
  }: FavoriteReport & { action: InteractionType }) {
    const productId = safeParseInt(ids.productId);
    const brokerId = safeParseInt(ids.brokerId);
    reportEvent({
      type: "product_favorite_action",
      action,
      variantId,
      productId,
      brokerId,
      section,
      miniId,
      pageViewUuid: page.getPageViewUuid(),
    });
    buyer.productFavoriteAction({
      action: createFavoriteActionType(action),
      variantId: extractIdFromGID(variantId),
      productId,
      brokerId,
      listIds: [],
    });
  }

  function reportListChange(isAdded: boolean, { variantId, listIds, ...change }: ListChange) {
    const productId = safeParseInt(change.productId);
    const brokerId = safeParseInt(change.brokerId);
    reportEvent({
      ...change,
      type: "product_favorite_action",
      action: isAdded ? ProductListAction.AddToProductList : ProductListAction.RemoveFromProductList,
      variantId,
      productId,
      brokerId,
      listIds,
    });
    buyer.productFavoriteAction({
      action: isAdded ? "FAVORITE_ACTION_ADDED_TO_PRODUCT_LIST" : "FAVORITE_ACTION_REMOVED_FROM_PRODUCT_LIST",
      variantId: extractIdFromGID(variantId),
      productId,
      brokerId,
      listIds,
    });
  }

  return {
    reportQuilletFavoriteProduct,
    reportFavoritesFavorite: ({ isUndo, ...report }: FavoriteReport & { isUndo?: boolean }) =>
      reportQuilletFavoriteProduct({
        ...report,
        action: isUndo ? InteractionType.FavoritesUndoFavorite : InteractionType.FavoritesFavorite,
      }),
    reportFavoritesUnfavorite: (report: FavoriteReport) =>
      reportQuilletFavoriteProduct({ ...report, action: InteractionType.FavoritesUnfavorite }),
    reportAddToProductList: (change: ListChange) => reportListChange(true, change),
    reportRemoveFromProductList: (change: ListChange) => reportListChange(false, change),
  };
}
