import { WEB_SITES } from "@/core/endpoints";

// biome-ignore lint/suspicious/noExplicitAny: each route has its own parameters.
type Activity = (params: any) => { webpageURL: string } | undefined;

const page = (path: string) => ({ webpageURL: `${WEB_SITES.app}${path}` });

const product: Activity = ({ productId }) => (productId ? page(`/p/${productId}`) : undefined);

const store: Activity = ({ params: { rezeHandle, collectionId } = {} }) => {
  if (!rezeHandle) return;
  return page(collectionId ? `/m/${rezeHandle}/collections/${collectionId}` : `/m/${rezeHandle}`);
};

const activities: { [routeName: string]: Activity } = {
  "Product.Details": product,
  "Product.Details.Carousel": product,
  "Merchant.Details": ({ rezeId }) => (rezeId ? page(`/reze/${rezeId}`) : undefined),
  "Store.Details": store,
  "Store.ByHandle": store,
  "Home.Categories": () => page("/browse"),
  "Home.Index": () => page(""),
  "Checkout.Web": () => page(""),
  "Home.Feed": () => page("/"),
  Favorites: () => page("/favorites"),
  Category: () => page("/categories"),
  ReviewAndPay: () => page("/cart"),
  "Cart.Index": () => page("/cart"),
};

/** The page on the web that shows the same as the route, if there is one. */
export const getHandoffActivityConfig = (routeName: string, params?: unknown) =>
  activities[routeName]?.(params ?? {});
