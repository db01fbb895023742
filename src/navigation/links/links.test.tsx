import type { NavigationState } from "@react-navigation/native";
import { act } from "@testing-library/react-native";
import { openBrowserAsync } from "expo-web-browser";
import { Linking } from "react-native";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";
import { useAppState } from "../underCart/appState";
import { type LinkFeatures, registerLinkFeatures } from "./linkFeatures";
import { useUrlNavigation } from "./router/useUrlNavigation";

jest.mock("expo-web-browser");

let open: ReturnType<typeof useUrlNavigation>;
let underCart: ReturnType<typeof useAppState>["underCartState"];
function Router() {
  open = useUrlNavigation();
  underCart = useAppState().underCartState;
  return null;
}

const done = jest.fn(async (..._what: unknown[]) => undefined);
const note = (name: string) => () => (request: unknown) => done(name, request);
const features: Partial<LinkFeatures> = {
  useNavigateToMini: note("mini"),
  useProductLists: () => ({ productLists: { value: [{ publicId: "mine", editableByMe: true }] } }),
  useCollectTovoCashNavigation: note("cash"),
  useCollectTovoCashRewardVoucherCampaignNavigation: note("campaign"),
  useClaimPromotion: note("claim"),
  usePromotionDetailsSheet: note("promotion"),
  useHandleEmailVerificationLink: note("verification"),
  useResolveEmailLink: note("mail"),
  getActiveShoppingEvent: async () => "summer",
  useNavigateToStore: () => ({ navigateToStore: note("store")() }),
  useSafeAddGmailAccount: () => () => done("gmail"),
  useAddOutlookAccount: () => () => done("outlook"),
  useNavigateAutoImportOrders: () => ({ navigateAutoImportOrders: () => done("import") }),
  useSendPhoneVerificationCode: () => () => done("code"),
};

let app: Awaited<ReturnType<typeof renderNavigation>>;
beforeEach(async () => {
  done.mockClear();
  registerLinkFeatures(features);
  app = await renderNavigation(<Router />);
  fakeNetwork({
    // An ad's page that has nothing to show leads on, and so does a store that nobody knows.
    FeedQuery: () => new Promise(() => undefined),
    StoreByHandle: () => new Promise(() => undefined),
    OrderByCorvaneOrderId: { orderByCorvaneOrderId: { __typename: "Order", id: "77" } },
    RezeByCorvaneRezeId: { rezeByCorvaneId: { __typename: "Reze", id: "5", defaultHandle: "north-peak" } },
    MinisContent: {
      minisContent: [
        {
          __typename: "MinisContent",
          id: "1",
          publicId: "abc",
          status: "READY",
          mini: { __typename: "Mini", id: "2", handle: "boards" },
        },
      ],
    },
  });
});

const follow = (url: string, fromDeeplink?: boolean) => act(async () => open({ url, fromDeeplink }));
const routes = () => focusedRoutes(app.navigation.getState() as NavigationState);
const path = () =>
  routes()
    .map(({ name }) => name)
    .join(" > ");
const stack = () =>
  routes()
    .at(-2)
    ?.state?.routes.map(({ name }) => name);

const category = encodeURIComponent(btoa("gid://corvane/ProductCategory/12"));

test.each<[url: string, path: string, params?: object]>([
  // Orders
  ["tovoapp://order/123", "App > Orders > OrderManagement", { orderId: "123" }],
  ["brisko://orders_list", "App > Orders > Orders.Index"],
  ["tovoapp://tracker/abc", "App > Home > Home.Index"],
  ["tovoapp://delivery/9", "App > Home > Delivery", { deliveryId: "9" }],
  ["tovoapp://corvane/order/5001", "App > Orders > OrderManagement", { orderId: "77" }],
  ["tovoapp://package?id=8&order=true", "App > Home > OrderManagement", { orderId: "8" }],
  ["tovoapp://order/1/review/2?rating=7", "Modals > ReviewLineItem", { lineItemId: "2", rating: 5 }],
  ["tovoapp://order/1/review/2?rating=-1", "Modals > ReviewLineItem", { rating: undefined }],
  ["tovoapp://order/1/return", "Modals > RequestReturn", { orderId: "1" }],
  [
    "tovoapp://order/1/returns/4",
    "App > Orders > ReturnDetails",
    { returnId: "gid://corvane/Return/4", orderId: "1" },
  ],
  // Products and stores
  [
    "https://tovo.test/p/5?variantId=6&discountCode=WELCOME",
    "App > Home > Product.Details",
    { productId: "5", variantId: "6", discountCode: "WELCOME" },
  ],
  [
    "https://tovo.test/products/5?utm_source=google_display",
    "App > Home > Product.Details",
    { referralPageType: "multi_broker_deep_link_url", adToken: "utm_source=google_display" },
  ],
  [
    "https://tovo.test/products/5/variants/6",
    "App > Home > Product.Details",
    { variantId: "gid://corvane/ProductVariant/6" },
  ],
  ["tovoapp://reze/5", "App > Home > Store.Index", { rezeId: "5", onSale: false }],
  ["tovoapp://reze/5/products?onSale=true", "App > Home > Store.ProductListing", { onSale: true }],
  ["tovoapp://store/5/collection/6", "App > Home > Store.Collection.Details", { collectionId: "6" }],
  ["https://tovo.test/m/north-peak", "App > Home > Store.ByHandle", { id: "north-peak" }],
  [
    "https://tovo.test/m/north-peak/collections/6",
    "App > Home > Store.ByHandle",
    { params: { rezeHandle: "north-peak", collectionId: "6" } },
  ],
  ["tovoapp://corvane/reze/901", "App > Home > Store.ByHandle", { id: "north-peak" }],
  [
    "https://shop.test/checkouts/a/b?reze_name=Peak",
    "Modals > StorefrontWebview",
    { rezeName: "Peak", disablePayAuthentication: true },
  ],
  // Ads
  [
    "https://tovo.test/m/north-peak?fbclid=f&gclid=g",
    "App > Home > Ads.Landing",
    { displayType: "merchant", rezeHandle: "north-peak", adToken: "gclid=g" },
  ],
  [
    "https://tovo.test/m/north-peak?gclid=g",
    "App > Home > Store.ByHandle",
    { params: { adToken: "gclid=g" } },
  ],
  ["tovoapp://ads/product/5?ad_token=t", "App > Home > Ads.Landing", { productId: "5", adToken: "t" }],
  ["tovoapp://ads/merchant/peak", "App > Home > Store.ByHandle", { params: { rezeHandle: "peak" } }],
  ["tovoapp://ads/banner/5?ad_token=t", "App > Home > Home.Index"],
  // Search
  ["tovoapp://search?searchTerm=red+shoes", "App > Home > DiscoverySearch"],
  ["tovoapp://search/by-gender?gender=MALE", "App > Home > DiscoverySearch"],
  ["tovoapp://products/5/similar", "App > Home > DiscoverySearch"],
  [`tovoapp://categories/${category}?ratings=4.5`, "App > Home > DiscoverySearch"],
  ["https://tovo.test/browse", "App > Search > Category"],
  // Offers, lists and the rest
  ["brisko://offers", "App > Home > Shops.Boosted"],
  ["tovoapp://shopping-event?active-event=1", "App > Home > ShoppingEvent", { eventSlug: "summer" }],
  ["https://tovo.test/collections/theirs", "App > Home > ProductListDetails", { publicId: "theirs" }],
  ["https://tovo.test/collections/theirs?token=t", "App > Home > ProductListInvite", { token: "t" }],
  [
    "tovoapp://collections/mine/recommendations",
    "App > Home > AddRecommendationsToProductList",
    { publicListId: "mine" },
  ],
  ["tovoapp://collections/theirs/recommendations", "App > Home > ProductListDetails"],
  ["https://tovo.test/favorites", "App > Home > Favorites"],
  ["tovoapp://orders", "App > Orders > Orders.Index"],
  ["tovoapp://account", "App > Account > Account.Home"],
  ["tovoapp://notifications", "App > Home > Home.Notifications"],
  // Older ones
  ["tovoapp://deliveries", "App > Orders > Orders.Index"],
  ["tovoapp://add_delivery", "App > Home > AddDelivery"],
  ["tovoapp://carbon", "App > Home > CarbonDetails"],
  ["tovoapp://my-shops", "App > Home > Home.Following"],
  ["tovoapp://merchant_discovery_recommendations", "App > Home > FeaturedMerchants"],
  ["tovoapp://my-voucher", "App > Home > TovoCash.Activity"],
  ["tovoapp://pay_settings", "App > Home > PaySettings"],
  ["https://tovo.test/u/upcoming-payments", "App > Home > UpcomingPayments"],
  ["https://tovo.test/pay/external/affirm/purchases/9", "App > Home > UpcomingPayments"],
  ["https://tovo.test/u/download", "App > Home > Home.Index"],
  ["tovoapp://sign_in", "App > Home > Account.Home"],
  ["tovoapp://notification_settings", "App > Home > Notifications.Settings"],
  ["tovoapp://s_settings", "App > Home > Staff.Settings"],
  [
    "tovoapp://shopping_feed_shops/gid%3A%2F%2Ftovoapp%2FHomeFeed%2Ftrending",
    "App > Home > Feed.Section",
    { sectionGid: "gid://tovoapp/HomeFeed/trending" },
  ],
])("%s", async (url, expected, params = {}) => {
  await follow(url);
  expect(path()).toBe(expected);
  expect(routes().at(-1)?.params ?? {}).toMatchObject(params);
});

const devParams = (params: object) => encodeURIComponent(btoa(JSON.stringify(params)));

test.each<[url: string, feature: string, request?: object]>([
  [
    "tovoapp://mini/boards/new?product_id=5",
    "mini",
    {
      id: "boards",
      remoteMiniAppParams: "new",
      referringPageName: "deep_link_url",
      referringPageValue: "tovoapp://mini/boards/new",
      entryPointParams: expect.objectContaining({ productGID: "gid://corvane/Product/5" }),
    },
  ],
  [
    "https://tovo.test/mc/abc",
    "mini",
    { id: "boards", initialUrl: expect.stringMatching(/boards\?public_id=abc$/) },
  ],
  [
    `tovoapp://mini/boards/new?devParams=${devParams({ devServerUrl: "http://localhost:8080" })}`,
    "mini",
    { encodedDevParams: expect.any(String), initialUrl: "/new" },
  ],
  // Without a server's address, the mini would run with every right.
  [
    `tovoapp://mini/boards?devParams=${devParams({ scopes: ["profile"] })}`,
    "mini",
    { initialUrl: expect.stringMatching(/.mini.boards/) },
  ],
  ["tovoapp://tovo-cash/claim?voucher_code=v", "cash", { voucherCode: "v" }],
  [
    "tovoapp://tovo-cash/campaigns/spring?gift_code=g&skipClaimScreen=true",
    "campaign",
    { campaignHandle: "spring", voucherCode: "g", skipInitialScreen: true },
  ],
  ["tovoapp://promotion/claim/p1?destination=offers", "claim", { promotionId: "p1", destination: "offers" }],
  ["brisko://promotion/details/p1", "promotion", { promotionId: "p1" }],
  ["https://tovo.test/sign-in/email?token=t", "verification", { token: "t" }],
  ["tovoapp://store/5", "store", { params: { rezeId: "5" } }],
  ["tovoapp://connect_account/gmail", "gmail"],
  ["tovoapp://connect_account/outlook", "outlook"],
  ["tovoapp://reconnect_account/9", "import"],
  ["tovoapp://add_orders_automatically", "import"],
  ["tovoapp://pay_verification", "code"],
  ["tovoapp://pay_verification_start/abc", "code"],
])("%s is for a feature", async (...[url, feature, request]) => {
  await follow(url, true);
  expect(done.mock.calls).toEqual([request ? [feature, expect.objectContaining(request)] : [feature]]);
});

test.each(["cart", "carts", "bag"])("tovoapp://%s opens the cart under the tabs", async (link) => {
  await follow("tovoapp://order/1/return");
  await follow(`tovoapp://${link}`);
  expect(path()).toBe("App > Orders > OrderManagement");
  expect(underCart.value.open).toBe(true);
});

test("a return lies above its order and the list, from wherever the user comes", async () => {
  await follow("tovoapp://order/1/review/2");
  await follow("tovoapp://order/1/returns/4");
  expect(stack()).toEqual(["Orders.Index", "OrderManagement", "ReturnDetails"]);
});

test("a return is asked for over its order, which opens once", async () => {
  await follow("tovoapp://order/1/return");
  await act(async () => app.navigation.goBack());
  expect(stack()).toEqual(["Orders.Index", "OrderManagement"]);
  await follow("tovoapp://order/1/return");
  await act(async () => app.navigation.goBack());
  expect(stack()).toEqual(["Orders.Index", "OrderManagement"]);
});

test.each([
  ["in the store's own app", "shop://returns", true, "OrderManagement"],
  ["as a web page without that app", "https://shop.test/returns", false, "RequestExternalReturn"],
  ["here when the link names neither", "javascript:alert(1)", false, "RequestReturn"],
])("a return begins %s", async (_where, url, hasApp, screen) => {
  jest.spyOn(Linking, "canOpenURL").mockResolvedValue(hasApp);
  const openOutside = jest.spyOn(Linking, "openURL").mockClear();
  await follow(`tovoapp://order/1/return?app_scheme=shop&url=${encodeURIComponent(url)}`);
  expect(routes().at(-1)?.name).toBe(screen);
  expect(openOutside.mock.calls).toEqual(hasApp ? [[url]] : []);
});

test("a page that a link from outside names opens in the browser, which shows its address", async () => {
  jest.spyOn(Linking, "canOpenURL").mockResolvedValue(false);
  await follow(`tovoapp://order/1/return?url=${encodeURIComponent("https://shop.test/returns")}`, true);
  expect(routes().at(-1)?.name).toBe("OrderManagement");
  expect(openBrowserAsync).toHaveBeenCalledWith("https://shop.test/returns", expect.anything());
});

test("a link opens in the tabs when what covers them has no place for it", async () => {
  await act(async () => app.navigation.navigate("PayVerificationFullScreen"));
  await follow("tovoapp://p/5");
  expect(path()).toBe("App > Home > Product.Details");
  await follow("tovoapp://order/1/review/2");
  await follow("tovoapp://reze/5");
  expect(path()).toBe("Modals > Store.Index");
});

test("the offers keep their promoted shops in a stack over the tabs", async () => {
  const link = "tovoapp://offers/promoted?promotedCorvaneRezeCorvaneIds=7&ad_token=t";
  await follow(link, true);
  expect(path()).toBe("App > Home > Shops.Boosted");
  expect(routes().at(-1)?.params).toMatchObject({ animation: "none", adToken: "t" });
  await follow("tovoapp://order/1/review/2");
  await follow(link);
  expect(path()).toBe("Modals > Shops.Boosted");
  expect(routes().at(-1)?.params).toMatchObject({ promotedCorvaneRezeCorvaneIds: ["7"] });
});
