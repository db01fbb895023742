// What the app enforces of the minis' actions. Action types are the names in `TovoActions` in capitals, such as
// FOLLOW_REZE. Only the host imports this file.
import type { MiniScopeEnum } from "@app/schema";

/** Rights over the user's data, as the server names them and as manifests do. */
export const Scope = {
  OPENID: "openid",
  USER_SETTINGS_READ: "user_settings:read",
  PROFILE: "profile",
  PRODUCTS_RECENT_READ: "products:recent:read",
  PRODUCTS_RECOMMENDATIONS_READ: "products:recommendations:read",
  SHOPS_RECENT_READ: "shops:recent:read",
  SHOPS_FOLLOWS: "shops:follows",
  SHOPS_FOLLOWS_READ: "shops:follows:read",
  SHOPS_FOLLOWS_WRITE: "shops:follows:write",
  SHOPS_RECOMMENDATIONS_READ: "shops:recommendations:read",
  ORDERS: "orders",
  PRODUCT_LIST: "product_list",
  PRODUCT_LIST_READ: "product_list:read",
  PRODUCT_LIST_WRITE: "product_list:write",
  PRODUCT_LIST_ITEM_WRITE: "product_list_item:write",
} as const satisfies { readonly [scope in MiniScopeEnum]?: string };

export type Scope = (typeof Scope)[keyof typeof Scope];

/** By how often a mini in developer mode may call them in a minute. */
const actionsByLimit = {
  5: ["CREATE_IMAGE_UPLOAD_LINK"],
  10: [
    "GET_TOVO_APP_INFORMATION",
    "SHOW_ERROR_SCREEN",
    "SHOW_ERROR_TOAST",
    "GET_RECOMMENDED_PRODUCTS",
    "GET_RECOMMENDED_SHOPS",
    "GET_ORDERS",
    "GET_BUYER_ATTRIBUTES",
    "SHOW_FEEDBACK_SHEET",
    "SHARE",
    "SHARE_SINGLE",
    "PREVIEW_PRODUCT_IN_AR",
    "CREATE_CONTENT",
    "GENERATE_USER_TOKEN",
    "REQUEST_PERMISSION",
  ],
  20: [
    "GET_ACCOUNT_INFORMATION",
    "GET_CURRENT_USER",
    "COMPLETE_IMAGE_UPLOAD",
    "REMOVE_PRODUCT_LIST",
    "RENAME_PRODUCT_LIST",
    "SEARCH_PRODUCTS_BY_REZE",
    "GET_POPULAR_PRODUCTS",
    "GET_CURATED_PRODUCTS",
    "GET_SAVED_PRODUCTS",
    "GET_RECENT_PRODUCTS",
    "GET_PRODUCT_SEARCH",
    "GET_PRODUCT_MEDIA",
    "GET_RECENT_SHOPS",
    "GET_FOLLOWED_SHOPS",
    "TRANSLATE_CONTENT_UP",
    "TRANSLATE_CONTENT_DOWN",
  ],
  30: ["ADD_TO_CART", "BUY_PRODUCT", "BUY_PRODUCTS"],
  60: ["ADD_PRODUCT_LIST"],
  100: [
    "FOLLOW_REZE",
    "UNFOLLOW_REZE",
    "FAVORITE",
    "UNFAVORITE",
    "PRODUCT_RECOMMENDATION_IMPRESSION",
    "PRODUCT_RECOMMENDATION_CLICK",
    "HIDE_ENTRY_POINT",
    "CLOSE_MINI",
    "CREATE_ORDER_ATTRIBUTION",
    "GET_DEEPLINK_PATHS",
    "NAVIGATE_TO_DEEPLINK",
    "NAVIGATE_TO_REZE",
    "NAVIGATE_TO_PRODUCT",
    "NAVIGATE_TO_ORDER",
    "NAVIGATE_TO_CHECKOUT",
    "NAVIGATE_TO_CART",
    "GET_PERSISTED_ITEM",
    "SET_PERSISTED_ITEM",
    "REMOVE_PERSISTED_ITEM",
    "GET_ALL_PERSISTED_KEYS",
    "CLEAR_PERSISTED_ITEMS",
    "GET_INTERNAL_PERSISTED_ITEM",
    "SET_INTERNAL_PERSISTED_ITEM",
    "REMOVE_INTERNAL_PERSISTED_ITEM",
    "GET_ALL_INTERNAL_PERSISTED_KEYS",
    "CLEAR_INTERNAL_PERSISTED_ITEMS",
    "GET_SECRET",
    "SET_SECRET",
    "REMOVE_SECRET",
    "REPORT_INTERACTION",
    "REPORT_IMPRESSION",
    "REPORT_CONTENT_IMPRESSION",
    "GET_PRODUCT_LISTS",
    "GET_PRODUCT_LIST",
    "ADD_PRODUCT_LIST_ITEM",
    "REMOVE_PRODUCT_LIST_ITEM",
    "GET_PRODUCTS",
    "GET_PRODUCT",
    "GET_PRODUCT_VARIANTS",
    "GET_REZE",
    "GET_CONTENT",
  ],
} as const;

export type ActionType = (typeof actionsByLimit)[keyof typeof actionsByLimit][number] | "REPORT_ERROR";

/** The right that an action needs. All others need none. */
export const ActionToScopesMapping: { readonly [action in ActionType]?: Scope } = {
  GENERATE_USER_TOKEN: Scope.OPENID,
  GET_ACCOUNT_INFORMATION: Scope.PROFILE,
  GET_BUYER_ATTRIBUTES: Scope.PROFILE,
  GET_CURRENT_USER: Scope.USER_SETTINGS_READ,
  GET_FOLLOWED_SHOPS: Scope.SHOPS_FOLLOWS_READ,
  GET_RECENT_SHOPS: Scope.SHOPS_RECENT_READ,
  GET_RECOMMENDED_SHOPS: Scope.SHOPS_RECOMMENDATIONS_READ,
  FOLLOW_REZE: Scope.SHOPS_FOLLOWS_WRITE,
  UNFOLLOW_REZE: Scope.SHOPS_FOLLOWS_WRITE,
  GET_RECENT_PRODUCTS: Scope.PRODUCTS_RECENT_READ,
  GET_RECOMMENDED_PRODUCTS: Scope.PRODUCTS_RECOMMENDATIONS_READ,
  GET_ORDERS: Scope.ORDERS,
  ADD_PRODUCT_LIST: Scope.PRODUCT_LIST_WRITE,
  ADD_PRODUCT_LIST_ITEM: Scope.PRODUCT_LIST_ITEM_WRITE,
  FAVORITE: Scope.PRODUCT_LIST_WRITE,
  UNFAVORITE: Scope.PRODUCT_LIST_WRITE,
  REMOVE_PRODUCT_LIST: Scope.PRODUCT_LIST_WRITE,
  REMOVE_PRODUCT_LIST_ITEM: Scope.PRODUCT_LIST_ITEM_WRITE,
  RENAME_PRODUCT_LIST: Scope.PRODUCT_LIST_WRITE,
  GET_SAVED_PRODUCTS: Scope.PRODUCT_LIST_READ,
  GET_PRODUCT_LIST: Scope.PRODUCT_LIST_READ,
  GET_PRODUCT_LISTS: Scope.PRODUCT_LIST_READ,
};

export const devModeRateLimits = {
  /** Of actions that `actionLimits` doesn't name. */
  defaultLimit: 100,
  windowMs: 60_000,
  actionLimits: Object.fromEntries(
    Object.entries(actionsByLimit).flatMap(([limit, actions]) =>
      actions.map((action) => [action, Number(limit)]),
    ),
  ) as { readonly [action in ActionType]?: number },
  /** Never counted. */
  skipActions: ["REPORT_ERROR"] as readonly ActionType[],
} as const;
