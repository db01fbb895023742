// Joins the screens that every stack can open. A feature adds one line.
import developer from "@/developer/screens";
import accountConnections from "@/features/account/connections/screens";
import accountDeletion from "@/features/account/deletion/screens";
import accountPage from "@/features/account/page/screens";
import people from "@/features/account/people/screens";
import privacy from "@/features/account/privacy/screens";
import publicProfile from "@/features/account/public-profile/screens";
import accountSettings from "@/features/account/settings/screens";
import agent from "@/features/agent/screens";
import cart from "@/features/cart/screens";
import category from "@/features/category/screens";
import checkout from "@/features/checkout/screens";
import feed from "@/features/feed/screens/screens";
import home from "@/features/home/screens";
import lists from "@/features/lists/screens";
import login from "@/features/login/screens";
import minis from "@/features/minis/list/screens";
import notifications from "@/features/notifications/screens";
import orderImport from "@/features/order-import/screens";
import orders from "@/features/orders/screens";
import passkeys from "@/features/passkeys/screens";
import pay from "@/features/pay/screens";
import product from "@/features/product/screens";
import returns from "@/features/returns/screens";
import reviews from "@/features/reviews/screens";
import rewards from "@/features/rewards/screens";
import search from "@/features/search/screens";
import shoppableVideo from "@/features/shoppable-video/screens";
import storeCollection from "@/features/store/collection/screens";
import followedStores from "@/features/store/followed/screens";
import storeListing from "@/features/store/listing/screens";
import storeMenu from "@/features/store/menu/screens";
import store from "@/features/store/page/screens";
import storePolicies from "@/features/store/policies/screens";
import storefront from "@/features/store/storefront/screens";
import { registerStackScreens, type StackScreen, type StackScreenName } from "@/navigation/stacks/registry";

const built = [
  ...accountConnections,
  ...accountDeletion,
  ...accountSettings,
  ...accountPage,
  ...agent,
  ...cart,
  ...category,
  ...checkout,
  ...developer,
  ...feed,
  ...followedStores,
  ...home,
  ...lists,
  ...login,
  ...minis,
  ...notifications,
  ...orderImport,
  ...orders,
  ...passkeys,
  ...pay,
  ...people,
  ...privacy,
  ...product,
  ...publicProfile,
  ...returns,
  ...reviews,
  ...rewards,
  ...search,
  ...shoppableVideo,
  ...store,
  ...storePolicies,
  ...storefront,
  ...storeCollection,
  ...storeListing,
  ...storeMenu,
] as const satisfies readonly StackScreen[];

declare module "@/navigation/stacks/registry" {
  interface Registered {
    screenName: (typeof built)[number]["name"];
  }
}

export const screens: readonly StackScreen[] = built;
registerStackScreens(screens);

const openFromHome: readonly string[] = ["Product.Details", "Store.Index"] satisfies StackScreenName[];

/** In the browser screens are files of their own: gets those of what people mostly open next. */
export function fetchNextScreens() {
  for (const { name, getComponent } of screens) {
    // A file that doesn't come is asked for again when its screen opens.
    if (openFromHome.includes(name)) getComponent.fetchFile?.().catch(() => undefined);
  }
}
