import { WEB_SITES } from "@/core/endpoints";

// biome-ignore lint/suspicious/noExplicitAny: each route has its own parameters.
type Activity = (params: any) => { webpageURL: string } | undefined;

const activities = new Map<string, Activity>();

export const registerHandoffActivity = (routeName: string, activity: Activity) =>
  activities.set(routeName, activity);

/** The page on the web that shows the same as the route, if there is one. */
export const getHandoffActivityConfig = (routeName: string, params?: unknown) =>
  activities.get(routeName)?.(params ?? {});

const page = (path: string) => ({ webpageURL: `${WEB_SITES.app}${path}` });

const product: Activity = ({ productId }) => (productId ? page(`/p/${productId}`) : undefined);

const store: Activity = ({ params: { rezeHandle, collectionId } = {} }) => {
  if (!rezeHandle) return;
  return page(collectionId ? `/m/${rezeHandle}/collections/${collectionId}` : `/m/${rezeHandle}`);
};

/** Called once, by the app's root. */
export function registerHandoffActivities() {
  registerHandoffActivity("Product.Details", product);
  registerHandoffActivity("Product.Details.Carousel", product);
  registerHandoffActivity("Merchant.Details", ({ rezeId }) => (rezeId ? page(`/reze/${rezeId}`) : undefined));
  registerHandoffActivity("Store.Details", store);
  registerHandoffActivity("Store.ByHandle", store);
  const pages = {
    "Home.Categories": "/browse",
    "Home.Index": "",
    "Checkout.Web": "",
    "Home.Feed": "/",
    Favorites: "/favorites",
    Category: "/categories",
    ReviewAndPay: "/cart",
    "Cart.Index": "/cart",
  };
  for (const [routeName, path] of Object.entries(pages)) registerHandoffActivity(routeName, () => page(path));
}
