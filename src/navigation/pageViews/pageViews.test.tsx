import { signal } from "@preact/signals-react";
import { act, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { screens } from "@/app/screens";
import "@/app/linkFeatures";
import { PageType } from "@/core/currentPage/pageType";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { Experiment, Variant } from "@/core/flags/ids";
import { sleep } from "@/core/lib/sleep";
import { useConfigureFirebasePushNotifications } from "@/features/notifications/push/useConfigureFirebasePushNotifications";
import { PagePerformanceProvider } from "@/observability/pages/PagePerformanceProvider";
import { pagePerformance } from "@/observability/pages/pagePerformance";
import { receive } from "@/platform/notifications/index.web";
import { renderNavigation } from "@/testing/renderNavigation";
import { useUrlNavigation } from "../links/router/useUrlNavigation";
import { createExtendedNativeStackNavigator } from "../stacks/createExtendedNativeStackNavigator";
import { registerStackScreens } from "../stacks/registry";
import { useAppState } from "../underCart/appState";
import type { ScreenName } from "../useTovoNavigation";
import { getPageViewConfig } from "./getPageViewConfig";
import { mapOrderPageView, mapReviewPageView } from "./mappings";
import { NavigationSourceType } from "./navigationSource";
import { useReportPageViewOnLoad } from "./useReportPageViewOnLoad";

let cart: ReturnType<typeof useAppState>;
function Cart() {
  cart = useAppState();
  return null;
}

let uuidInDelivery = "";
function Delivery() {
  uuidInDelivery = usePageViewUuid().pageViewUuid;
  return null;
}

function Signup() {
  useReportPageViewOnLoad(PageType.PaySignupStart);
  return null;
}

const reported = jest.spyOn(analyticsReporter, "reportEvent");
/** The feeds behind these pages have no server, and tell of that whenever they notice. */
const pageLoads = () => reported.mock.calls.filter(([event]) => event.type === "page_load");
beforeEach(() => reported.mockClear());

test("each page that the user reaches is one page view, which knows where the user came from", async () => {
  registerStackScreens(
    screens.map((each) => (each.name === "Delivery" ? { ...each, getComponent: () => Delivery } : each)),
  );
  const { navigation, page } = await renderNavigation(
    <PagePerformanceProvider>
      <Cart />
    </PagePerformanceProvider>,
  );
  const uuids: string[] = [];
  page.pageViewUuidSignal.subscribe((uuid) => void uuids.push(uuid));
  const go = (name: ScreenName, params?: object) => act(async () => navigation.navigate(name, params));

  await go("Orders", { screen: "Delivery", params: { deliveryId: "1" } });
  expect(uuids).toHaveLength(2);
  expect(uuidInDelivery).toBe(uuids[1]);
  expect([page.getPageType(), page.getPageValue()]).toEqual([PageType.Delivery, "1"]);
  expect(pageLoads().at(-1)?.[0]).toEqual({
    type: "page_load",
    pageType: PageType.Delivery,
    pageValue: "1",
    pageViewUuid: uuids[1],
    previousPageType: PageType.TovoHome,
    previousPageViewUuid: uuids[0],
  });

  // Neither new parameters nor the tab that is open already show another page.
  await go("Delivery", { deliveryId: "1", referralPageType: PageType.DeepLinkUrl });
  await go("Orders");
  expect(uuids).toHaveLength(2);
  // Nor is it one while the app finds out which store a link means.
  await go("Store.ByHandle", { id: "north-peak" });
  await act(async () => navigation.goBack());
  expect(uuids).toHaveLength(2);

  await go("Home");
  expect(uuids).toHaveLength(3);
  expect(page.getReferralPageType()).toBe(PageType.Delivery);
  expect(pagePerformance.isPageBackNavigation(page.getPageViewUuid())).toBe(true);
  // The link that led to the package while it was open has nothing to do with this return.
  await go("Orders");
  expect([page.getPageType(), page.getReferralPageType()]).toEqual([PageType.Delivery, PageType.TovoHome]);
  await go("Home");

  await act(async () => cart.openUnderCart());
  expect(page.getPageType()).toBe(PageType.CartList);
  // What is paid from the cart lies over it.
  await go("PayVerificationFullScreen");
  expect(page.getPageType()).toBe(PageType.Unknown);
  await act(async () => navigation.goBack());
  expect(page.getPageType()).toBe(PageType.CartList);
  await act(async () => cart.closeUnderCart());
  expect(page.getPageType()).toBe(PageType.TovoHome);
  expect(uuids).toHaveLength(9);

  // The orders list reports by itself, once it is seen.
  reported.mockClear();
  await go("Orders", { screen: "Orders.Index" });
  expect(uuids).toHaveLength(10);
  await waitFor(() =>
    expect(pageLoads().map(([event]) => event)).toMatchObject([
      { pageType: PageType.OrdersList, pageViewUuid: uuids[9] },
    ]),
  );
});

test.each([
  ["list of orders", Variant.Control, PageType.OrdersList],
  ["feed of packages", Variant.TreatmentA, PageType.TrackingTab],
])("each visit of the orders tab is one report, under the name of its %s", async (_, variant, pageType) => {
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, experiments: [`${Experiment.TrackingTab}=${variant}`] };
  registerStackScreens(screens);
  const { navigation, page } = await renderNavigation();
  const go = (name: ScreenName, params?: object) => act(async () => navigation.navigate(name, params));
  for (const [target, seen] of [
    // The tab's own page lies under it.
    [{ screen: "OrderManagement", params: { orderId: "1" } }, PageType.OrderManagement],
    [{ screen: "Orders.Index" }, pageType],
    [undefined, pageType],
    [{ screen: "Orders.Index" }, pageType],
  ] as const) {
    await go("Home");
    reported.mockClear();
    await go("Orders", target);
    await act(() => sleep(1));
    expect([pageLoads().length, page.getPageType()]).toEqual([1, seen]);
  }
  serverFlags.value = undefined;
});

const isTabLoaded = signal(false);
const Tab = () => isTabLoaded.value && <Signup />;

test("a tab that was left while it still loaded is reported once when the user comes back to it", async () => {
  registerStackScreens(
    screens.map((each) => (each.name === "Orders.Index" ? { ...each, getComponent: () => Tab } : each)),
  );
  const { navigation } = await renderNavigation();
  const go = (name: ScreenName) => act(async () => navigation.navigate(name));
  await go("Orders");
  await go("Home");
  isTabLoaded.value = true;
  reported.mockClear();
  await go("Orders");
  await act(() => sleep(1));
  expect(pageLoads()).toHaveLength(1);
});

test("a screen that names its page itself reports it as reached from the page before", async () => {
  registerStackScreens([...screens, { name: "Signup", getComponent: () => Signup }]);
  const { navigation, page } = await renderNavigation();
  await act(async () => navigation.navigate("Signup" as never));
  await waitFor(() => expect(page.getPageType()).toBe(PageType.PaySignupStart));
  const [event, payloads] = pageLoads().at(-1) ?? [];
  expect({ ...payloads?.page, ...event }).toMatchObject({
    type: "page_load",
    pageType: PageType.PaySignupStart,
    previousPageType: PageType.TovoHome,
  });
});

const LateStack = createExtendedNativeStackNavigator();
const isLoaded = signal(false);
const Late = () =>
  isLoaded.value && (
    <LateStack.Navigator>
      <LateStack.Screen name="First" initialParams={{ pageType: PageType.CheckoutAddress }}>
        {() => null}
      </LateStack.Screen>
    </LateStack.Navigator>
  );

test("the first page of a stack that is still loading was reached from the page before", async () => {
  registerStackScreens([...screens, { name: "Late", getComponent: () => Late }]);
  const { navigation, page } = await renderNavigation();
  await act(async () => navigation.navigate("Late" as never, { screen: "First" } as never));
  await act(async () => {
    isLoaded.value = true;
  });
  expect([page.getPageType(), page.getReferralPageType()]).toEqual([
    PageType.CheckoutAddress,
    PageType.TovoHome,
  ]);
});

let openUrl: ReturnType<typeof useUrlNavigation>;
function Outside() {
  openUrl = useUrlNavigation();
  useConfigureFirebasePushNotifications();
  return null;
}

const byLink = (url: string) => () => openUrl({ url, fromDeeplink: true });
const byPush = (data: Record<string, string>) => async () => receive({ data, isOpened: true });
const instalments = { pay_order_id: "9", section: "installments_payment_due" };
const priceDrop = { push_type: "PriceDrop", product_id: "5", reze_has_native_product_pages_enabled: "true" };

test.each([
  ["a product", byLink("https://tovo.test/p/5"), PageType.DeepLinkUrl, PageType.Product],
  ["a store", byLink("tovoapp://reze/7"), PageType.DeepLinkUrl, PageType.Store],
  ["a store by its name", byLink("https://tovo.test/m/moss"), PageType.DeepLinkUrl, PageType.Store],
  [
    "a collection",
    byLink("tovoapp://store/7/collection/6"),
    PageType.DeepLinkUrl,
    PageType.CollectionDetails,
  ],
  [
    "a collection by its store’s name",
    byLink("https://tovo.test/m/moss/collections/6"),
    PageType.DeepLinkUrl,
    PageType.CollectionDetails,
  ],
  ["an advertised store", byLink("tovoapp://ads/merchant/moss"), PageType.AdsLanding, PageType.Store],
  ["a package", byLink("tovoapp://delivery/9"), PageType.DeepLinkUrl, PageType.Delivery],
  ["an order", byLink("tovoapp://order/1"), PageType.DeepLinkUrl, PageType.OrderManagement],
  ["a return", byLink("tovoapp://order/1/returns/4"), PageType.DeepLinkUrl, PageType.ReturnDetails],
  ["the categories", byLink("tovoapp://browse"), PageType.DeepLinkUrl, PageType.Category],
  ["the cash", byLink("tovoapp://my-voucher"), PageType.DeepLinkUrl, PageType.TovoCashIndex],
  ["the cart", byLink("tovoapp://cart"), PageType.DeepLinkUrl, PageType.CartList],
  ["the cart by an older link", byLink("tovoapp://bag"), PageType.DeepLinkUrl, PageType.CartList],
  [
    "promoted shops over a review",
    async () => {
      await act(byLink("tovoapp://order/1/review/2"));
      await act(byLink("tovoapp://offers/promoted"));
    },
    PageType.DeepLinkUrl,
    PageType.BoostedShops,
  ],
  ["a product’s push", byPush(priceDrop), PageType.PushNotification, PageType.Product],
  ["a package’s push", byPush({ delivery_id: "9" }), PageType.PushNotification, PageType.Delivery],
  ["an order’s push", byPush({ order_id: "1" }), PageType.PushNotification, PageType.OrderManagement],
  ["instalments’ push", byPush(instalments), PageType.PushNotification, PageType.InstallmentDetails],
  [
    "instalments’ push, over their order,",
    byPush({ ...instalments, order_id: "1" }),
    PageType.PushNotification,
    PageType.InstallmentDetails,
  ],
  [
    "earned cash’s push",
    byPush({ push_type: "TovoCashEarned" }),
    PageType.PushNotification,
    PageType.TovoCashIndex,
  ],
])("%s that is opened from outside was not reached from the page that lay open", async (...row) => {
  const [, open, previousPageType, pageType] = row;
  registerStackScreens(screens);
  const network = { StoreByHandle: { reze: { __typename: "Reze", id: "7" } } };
  const { navigation, page } = await renderNavigation(<Outside />, { network });
  await act(open);
  await waitFor(() => expect(pageLoads().at(-1)?.[0]).toMatchObject({ pageType, previousPageType }));

  // Who comes back to it does come from a page. Orders alone keep to how they were opened, and the cart closes.
  if (pageType === PageType.OrderManagement || pageType === PageType.CartList) return;
  await act(async () => navigation.navigate("Favorites"));
  await act(async () => navigation.goBack());
  expect([page.getPageType(), page.getReferralPageType()]).toEqual([pageType, PageType.FavoritesTab]);
});

const order = { orderId: "1", mapParamsToPageViewConfig: mapOrderPageView };
const review = { orderId: "1", lineItemId: "2", mapParamsToPageViewConfig: mapReviewPageView };
const search = { pageType: PageType.Category, id: 42 };

test.each([
  ["a page without a type", {}, search, [PageType.Unknown, undefined, PageType.Category, "42"]],
  ["a page reached from an order", search, order, [PageType.Category, "42", PageType.OrderManagement, "1"]],
  ["an order opened from nowhere", order, search, [PageType.OrderManagement, "1", undefined, undefined]],
  [
    "an order opened from a notification",
    { ...order, navigationSource: { type: NavigationSourceType.Notification, notificationId: "n1" } },
    search,
    [PageType.OrderManagement, "1", PageType.PushNotification, "n1"],
  ],
  [
    "an order opened from a card",
    { ...order, referral: { pageType: PageType.OrdersList } },
    search,
    [PageType.OrderManagement, "1", PageType.OrdersList, undefined],
  ],
  [
    "a review opened from an e-mail",
    { ...review, entryPointType: "email" },
    undefined,
    [PageType.ReviewLineItem, "2", PageType.ReviewEmailNotification, undefined],
  ],
  [
    "a review whose opener says more than its entry point",
    { ...review, entryPointType: "push_notification", referralType: PageType.OrdersList },
    undefined,
    [PageType.ReviewLineItem, "2", PageType.OrdersList, undefined],
  ],
])("the page view of %s", (_, params, previous, expected) => {
  const config = getPageViewConfig({ params }, { params: previous });
  const { pageType, pageValue, referralType, referralPageValue } = config;
  expect([pageType, pageValue, referralType, referralPageValue]).toEqual(expected);
});
