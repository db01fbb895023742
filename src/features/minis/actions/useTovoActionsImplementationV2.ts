import type { TovoActions } from "@app/minis-platform";
import type { Operations } from "./gateActions";
import { notYet } from "./notYet";
import { useCommonOperations } from "./useCommonOperations";
import { useGatedActions } from "./useGatedActions";

/** What minis of the current SDK can ask the app to do. */
export function useTovoActionsImplementationV2(): TovoActions {
  const operations: Operations<TovoActions> = {
    ...useCommonOperations(),
    getCurrentUser: notYet("getCurrentUser"),
    getBuyerAttributes: notYet("getBuyerAttributes"),
    getOrders: notYet("getOrders"),
    getRecommendedProducts: notYet("getRecommendedProducts"),
    getPopularProducts: notYet("getPopularProducts"),
    getRecommendedShops: notYet("getRecommendedShops"),
    searchProductsByReze: notYet("searchProductsByReze"),
    getProductLists: notYet("getProductLists"),
    getProductList: notYet("getProductList"),
    addProductList: notYet("addProductList"),
    removeProductList: notYet("removeProductList"),
    renameProductList: notYet("renameProductList"),
    addProductListItem: notYet("addProductListItem"),
    removeProductListItem: notYet("removeProductListItem"),
    getPersistedItem: notYet("getPersistedItem"),
    setPersistedItem: notYet("setPersistedItem"),
    removePersistedItem: notYet("removePersistedItem"),
    getAllPersistedKeys: notYet("getAllPersistedKeys"),
    clearPersistedItems: notYet("clearPersistedItems"),
    getInternalPersistedItem: notYet("getInternalPersistedItem"),
    setInternalPersistedItem: notYet("setInternalPersistedItem"),
    removeInternalPersistedItem: notYet("removeInternalPersistedItem"),
    getAllInternalPersistedKeys: notYet("getAllInternalPersistedKeys"),
    clearInternalPersistedItems: notYet("clearInternalPersistedItems"),
    reportContentImpression: notYet("reportContentImpression"),
    showFeedbackSheet: notYet("showFeedbackSheet"),
  };
  return useGatedActions(operations);
}
