import { getFullPath, parseUrl } from "@/core/url";
import { VERIFICATION_PATH } from "@/network/signIn/emailLinks";

/**
 * The addresses that the app opens itself, and whose handler each one gets. `:name` stands for one part of the
 * path, `*name` for all that follows, also for nothing. The first that matches wins. `order/…`, `tracker/…` and
 * `connect_account/…` with a single word belong to the older paths below.
 */
const links = [
  ["DELIVERY", "delivery/:deliveryId"],
  ["MINI", "mini/:id/*miniAppParams"],
  ["MINI_CONTENT", "mini-content/:publicId/*miniAppParams"],
  ["MINI_CONTENT", "mc/:publicId/*miniAppParams"],
  ["REVIEW_LINE_ITEM", "order/:orderId/review/:lineItemId"],
  ["ORDER_RECEIPT", "order/:orderId/view_receipt"],
  ["REQUEST_RETURN", "order/:orderId/return"],
  ["STORE_PRODUCTS", "reze/:rezeId/products"],
  ["STORE", "reze/:rezeId"],
  ["STORE_COLLECTION", "store/:rezeId/collection/:collectionId"],
  ["STORE_BY_HANDLE", "m/:rezeHandle"],
  ["STORE_BY_HANDLE", "m/:rezeHandle/collections/:collectionId"],
  ["STORE_BY_CORVANE_ID", "corvane/reze/:corvaneRezeId"],
  ["PRODUCT", "p/:productId"],
  ["ADVERTISED_PRODUCT", "products/:productId"],
  ["PRODUCT_VARIANT", "products/:productId/variants/:variantId"],
  ["ADS_LANDING", "ads/:displayType/:sourceId"],
  ["PROMOTED_SHOPS", "offers/promoted"],
  ["OFFERS", "offers"],
  ["CASH_CAMPAIGN", "tovo-cash/campaigns/:campaignHandle"],
  ["SIMILAR_PRODUCTS", "products/:productId/similar"],
  ["CATEGORY", "categories/:categoryGid"],
  ["SEARCH_BY_GENDER", "search/by-gender"],
  ["CHECKOUT", "checkouts/*path"],
  ["COMPONENT_CATALOGUE", "storybook/:kind/:story"],
  ["FEATURE_PREVIEW", "preview"],
  ["BUYER_TOKEN_ORDER", "orders/claim"],
  ["SHOPPING_EVENT", "shopping-event"],
  ["RETURN", "order/:orderId/returns/:returnId"],
  ["PRODUCT_LIST_RECOMMENDATIONS", "collections/:publicId/recommendations"],
  ["PRODUCT_LIST", "collections/:publicId"],
  ["SEARCH", "search"],

  ["CASH_CLAIM", "tovo-cash/claim"],
  ["PROMOTION_CLAIM", "promotion/claim/:promotionId"],
  ["PROMOTION_DETAILS", "promotion/details/:promotionId"],
  ["EMAIL_VERIFICATION", VERIFICATION_PATH],
  ["EMAIL_LINK", "email-link/*path"],
  ["WEB_SIGN_IN", "sign-in/pay"],
  ["BUYER_TOKEN_FROM_CLIPBOARD", "buyer-token"],
  ["ORDER_BY_CORVANE_ID", "corvane/order/:corvaneOrderId"],
  ["PACKAGE_EMAIL", "package"],
  ["AGENT", "agent"],
  ["CART", "cart"],
  ["FAVORITES", "favorites"],
  ["CATEGORIES", "categories"],
  ["CATEGORIES", "browse"],
  ["ORDERS", "orders"],
  ["NOTIFICATIONS", "notifications"],
  ["ACCOUNT", "account"],
] as const;

export type LinkName = (typeof links)[number][0];

export interface LinkRoute {
  name: LinkName;
  /** Its named groups are the link's parameters, as written. Minis rebuild it from its source, without flags. */
  regExp: RegExp;
}

export const routeURIMap: readonly LinkRoute[] = links.map(([name, link]) => ({
  name,
  regExp: getLinkRegExp(link),
}));

/** Group 1 is the keyword, group 2 the parameter. */
const olderPaths = [
  /^(p)\/(\w+)$/,
  /^(store)\/(\w+)$/,
  /^(m)\/(\w+)$/,
  /^(shopping_feed_product_list)\/(.+)$/,
  /^(shopping_feed_shops)\/(.+)$/,
  /^(tracker)\/(\w+)$/,
  /^(order)\/(\w+)$/,
  /^(reconnect_account)\/(\w+)$/,
  /^(pay_verification_start)(\/\w+)?$/,
  /^(u\/download)(.)*$/,
  /^(u\/upcoming-payments)$/,
  /^(pay\/external\/affirm\/purchases)\/?(.*)$/,
  /^(add_delivery)$/,
  /^(deliveries)$/,
  /^(carts)$/,
  /^(bag)$/,
  /^(my-shops)$/,
  /^(merchant_discovery_recommendations)$/,
  /^(sign_in)$/,
  /^(package)$/,
  /^(pay_settings)$/,
  /^(my-voucher)$/,
  /^(add_orders_automatically)$/,
  /^(notification_settings)$/,
  /^(orders_list)$/,
  /^(carbon)$/,
  /^(connect_account)\/(\w+)$/,
  /^(pay_verification)$/,
  /^(s_settings)$/,
];

export interface LinkMatch {
  matches: RegExpMatchArray;
  /** Absent for the older paths. */
  route?: LinkRoute;
}

/** Takes what `getFullPath` gives. */
export function findMatches(fullPath: string): LinkMatch | null {
  for (const route of routeURIMap) {
    const matches = fullPath.match(route.regExp);
    if (matches) return { matches, route };
  }
  for (const olderPath of olderPaths) {
    const matches = fullPath.match(olderPath);
    if (matches) return { matches };
  }
  return null;
}

/** Whether the app can open the address itself. Asks for a whole address, with its scheme. */
export function isSupported(url: string): boolean {
  const fullPath = getFullPath(parseUrl(url));
  return !!fullPath && findMatches(fullPath) !== null;
}

/** Whoever asks with the rest of an address, not its path alone, has a query or a fragment at its end. */
function getLinkRegExp(link: string) {
  const path = link.replace(/\/\*(\w+)/, "(?:/(?<$1>[^?#]*))?").replace(/:(\w+)/g, "(?<$1>[^/?#]+)");
  return new RegExp(`^${path}/?(?:[?#]|$)`);
}
