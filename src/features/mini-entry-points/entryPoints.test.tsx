import { signal } from "@preact/signals-react";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { produceEventBusEvent } from "@/core/eventBus";
import { sleep } from "@/core/lib/sleep";
import { sharedSlot } from "@/core/state/sharedState";
import { type ProductDetails, ProductDetailsContext, useProductDetails } from "@/features/product/context";
import { ProductContextLinks } from "@/features/product/minis/ProductContextLinks";
import { MiniRows } from "@/features/store/overflow/MiniRows";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { useQuery } from "@/network/hooks/useQuery";
import { decide } from "@/platform/notifications/index.web";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import type { EntryPoint, EntryPointContextValue } from "./context";
import { EntryPointContent } from "./EntryPointContent";
import { EntryPointProvider } from "./EntryPointProvider";
import { ProductOfferCard } from "./ProductOfferCard";
import { OrderMiniOffersDocument } from "./productOffer.generated";
import { useEntryPointVisibility } from "./useEntryPointVisibility";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const clicks = () =>
  reported.mock.calls.flatMap(([event]) =>
    event.type === "minis_click" || event.type === "entity_recommendation_clicks" ? [event] : [],
  );

const Stack = createExtendedNativeStackNavigator();
const opened = jest.fn();
const renderPage = (element: React.ReactElement, network?: Record<string, unknown>) =>
  renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Page">{() => element}</Stack.Screen>
      <Stack.Screen name="MiniApp">{({ route }) => opened(route.params)}</Stack.Screen>
    </Stack.Navigator>,
    { network },
  );

type Way = { __typename: EntryPoint["__typename"]; [field: string]: unknown };
const mini = { __typename: "Mini", id: "1", handle: "quiz" };

const show = (way: Way, context: Partial<EntryPointContextValue> = {}, network?: Record<string, unknown>) =>
  renderPage(
    <EntryPointProvider location="STORE_PAGE" entryPoint={{ mini, ...way } as EntryPoint} {...context}>
      <EntryPointContent />
    </EntryPointProvider>,
    network,
  );

beforeEach(() => {
  reported.mockClear();
  opened.mockClear();
});

const photo = (url: string) => ({ __typename: "Image", url });
const photos = (...externalIds: (string | null)[]) =>
  externalIds.map((externalId, index) => ({ externalId, image: photo(`https://a.example/${index}`) }));

test.each<[string, Way, string, object]>([
  ["link", { __typename: "MiniLinkEntryPoint", actionText: "Ask" }, "Ask", { contentId: "Ask" }],
  [
    "card",
    { __typename: "MiniDefaultCardEntryPoint", title: "Show yours", image: photo("https://a.example/card") },
    "Show yours",
    { contentId: "https://a.example/card" },
  ],
  [
    "picture",
    { __typename: "MiniImageCollectionV2EntryPoint", items: photos("a") },
    "Picture",
    { contentId: "https://a.example/0", params: { externalId: "a", externalID: "a" } },
  ],
  [
    "picture without an id",
    { __typename: "MiniImageCollectionEntryPoint", items: photos("") },
    "Picture",
    { contentId: "https://a.example/0" },
  ],
  [
    "way to all pictures",
    { __typename: "MiniImageCollectionV2EntryPoint", items: photos("a") },
    "View all of this collection",
    { contentId: undefined },
  ],
])("a %s tells the page and the reports, and opens its mini", async (_case, way, label, expected) => {
  const { contentId, params } = { params: {}, ...expected } as { contentId?: string; params: object };
  const onInteraction = jest.fn(() => expect(clicks()).toEqual([]));
  await show(way, {
    owner: { __typename: "Reze", corvaneId: "3" },
    entryPointKey: "here",
    tracking: { onInteraction },
  });
  await fireEvent.press(screen.queryByLabelText(label) ?? screen.getByText(label));
  await waitFor(() => expect(opened).toHaveBeenCalled());
  expect(onInteraction).toHaveBeenCalledTimes(1);
  expect(clicks()).toEqual([
    {
      type: "minis_click",
      miniHandle: "quiz",
      rezeId: 3,
      entryPointLocation: "STORE_PAGE",
      entryPointType: way.__typename,
      contentId,
    },
  ]);
  expect(opened.mock.lastCall?.[0]).toMatchObject({ id: "quiz", entryPointKey: "here" });
  expect(opened.mock.lastCall?.[0].entryPointParams).toEqual({ rezeGID: "gid://corvane/Reze/3", ...params });
});

const sizes = (location: string) => ({
  __typename: "Reze",
  id: "7",
  corvaneId: "3",
  minisEntryPointsV2: { nodes: [{ __typename: "MiniLinkEntryPoint", location, actionText: "Sizes", mini }] },
});
function ProductMenu() {
  const product = signal(sizes("PRODUCT_PAGE_CONTEXT_MENU"));
  return (
    <ProductDetailsContext value={{ ...useProductDetails(), product } as unknown as ProductDetails}>
      <ProductContextLinks />
    </ProductDetailsContext>
  );
}

const StoreMenu = () => <MiniRows reze={sizes("STORE_PAGE_CONTEXT_MENU") as never} dismiss={() => true} />;

test.each([
  ["product", ProductMenu, { entryPointLocation: "PRODUCT_PAGE_CONTEXT_MENU", productId: 7 }],
  ["store", StoreMenu, { entryPointLocation: "STORE_PAGE", rezeId: 3 }],
])("the reports know of a mini that is opened from the menu of a %s", async (_, Menu, expected) => {
  await renderPage(<Menu />);
  await fireEvent.press(screen.getByText("Sizes"));
  await waitFor(() => expect(opened).toHaveBeenCalled());
  expect(clicks()).toMatchObject([{ type: "minis_click", contentId: "Sizes", ...expected }]);
});

test("what the user reports on home is hidden whatever the server says, until they press it", async () => {
  const way: Way = { __typename: "MiniImageCollectionV2EntryPoint", layout: "CAROUSEL", items: photos("a") };
  const { requests } = await show(way, { location: "HOME_FEED" }, { MiniItemReport: new Error("No") });
  const picture = () => screen.getByLabelText("Picture");
  await fireEvent(picture(), "longPress");
  await fireEvent.press(await screen.findByText("Report"));
  await screen.findByTestId("recommendation-blur-overlay-ios");
  await fireEvent.press(picture());
  expect(screen.queryByTestId("recommendation-blur-overlay-ios")).toBeNull();
  expect(opened).not.toHaveBeenCalled();
  await waitFor(() =>
    expect(requests.filter(({ name }) => name.startsWith("MiniItem"))).toMatchObject([
      { name: "MiniItemReport", sent: { miniHandle: "quiz", externalId: "a" } },
      { name: "MiniItemUnhide", sent: { miniHandle: "quiz", externalId: "a" } },
    ]),
  );
});

const event = {
  __typename: "MiniEventCardV2EntryPoint",
  title: "Live",
  notificationTopic: "show",
  scopedEntity: "gid://corvane/Reze/3",
  activeSubscriptions: [],
} as const;
const subscription = {
  __typename: "MiniNotificationsSubscription",
  miniHandle: "quiz",
  topicHandle: "show",
  scopedEntityId: event.scopedEntity,
};
const subscribed = (...activeSubscriptions: object[]) => ({
  miniNotificationsSubscriptionUpdate: { activeSubscriptions, alerts: null, userErrors: [] },
});

test.each([
  ["turned on", "undetermined", subscribed(subscription), "Turned on"],
  [
    "on for another store only",
    "authorized",
    subscribed({ ...subscription, scopedEntityId: "x" }),
    "Notify me",
  ],
  ["refused", "authorized", new Error("No"), "Notify me"],
  ["not asked for without a permission", "rejected", undefined, "Notifications are off"],
] as const)("notifications of an event: %s", async (_case, permission, answer, shown) => {
  decide(permission);
  const network = { MiniSubscriptionUpdate: answer, DeviceRegister: {} };
  const { requests } = await show(event, {}, network);
  const toast = sharedSlot("toastDescription", null);
  toast.value = null;
  await fireEvent.press(screen.getByText("Notify me"));
  if (answer instanceof Error) await waitFor(() => expect(toast.value?.type).toBe("error"));
  await screen.findByText(shown);
  const updates = requests.filter(({ name }) => name === "MiniSubscriptionUpdate");
  expect(updates).toHaveLength(answer ? 1 : 0);
  decide(undefined);
});

test("who no longer wants to hear of an event is asked, until the server has taken it", async () => {
  let answer: unknown = new Error("No");
  await show({ ...event, activeSubscriptions: [subscription] }, {}, { MiniSubscriptionUpdate: () => answer });
  await fireEvent.press(screen.getByText("Turned on"));
  const turnOff = () => fireEvent.press(screen.getByTestId("UNSUBSCRIBE_FROM_EVENT_BOTTOM_SHEET_CTA"));
  const toast = sharedSlot("toastDescription", null);
  toast.value = null;
  await turnOff();
  await waitFor(() => expect(toast.value?.type).toBe("error"));
  answer = subscribed();
  await turnOff();
  await screen.findByText("Notify me");
  await waitFor(() => expect(screen.queryByTestId("UNSUBSCRIBE_FROM_EVENT_BOTTOM_SHEET_CTA")).toBeNull());
});

/** Drawn anew, as a row of a list that comes back. */
function ComingBack() {
  const [times, setTimes] = useState(0);
  const { data } = useQuery(OrderMiniOffersDocument, { variables: { orderId: "1" } });
  const [entryPoint] = data?.order?.minisEntryPoints?.nodes ?? [];
  return (
    <>
      <Text onPress={() => setTimes(times + 1)}>Scroll</Text>
      {entryPoint && (
        <EntryPointProvider key={times} location="STORE_PAGE" entryPoint={entryPoint}>
          <EntryPointContent />
        </EntryPointProvider>
      )}
    </>
  );
}

test("an event's notifications are still on when its card comes back", async () => {
  decide("authorized");
  await renderPage(<ComingBack />, {
    OrderMiniOffers: offers({ ...event, mini, location: "STORE_PAGE" }),
    MiniSubscriptionUpdate: subscribed(subscription),
  });
  await fireEvent.press(await screen.findByText("Notify me"));
  await screen.findByText("Turned on");
  await fireEvent.press(screen.getByText("Scroll"));
  screen.getByText("Turned on");
  decide(undefined);
});

const offer = {
  __typename: "MiniProductOfferCardEntryPoint",
  mini,
  title: "One more",
  variantId: "70",
  product: { __typename: "DiscoveryProduct", id: "7", reze: { __typename: "Reze", id: "5", corvaneId: "3" } },
};
const offers = (...nodes: object[]) => ({
  order: {
    __typename: "Order",
    id: "1",
    minisEntryPoints: { __typename: "MinisEntryPointConnection", nodes },
  },
});

function Hide() {
  const { hideEntryPoint } = useEntryPointVisibility();
  return <Text onPress={() => hideEntryPoint("ORDER_CONFIRMATION_PAGE-quiz-1-7")}>Take it</Text>;
}

test("an offer on what was just bought comes late, opens its mini for the order, and goes when taken", async () => {
  let answer = offers();
  const { requests } = await renderPage(
    <>
      <ProductOfferCard orderId="1" corvaneOrderId="71" />
      <Hide />
    </>,
    { OrderMiniOffers: () => answer },
  );
  await waitFor(() => expect(requests.length).toBeGreaterThan(2));
  answer = offers(offer);
  await fireEvent.press(await screen.findByText("One more"));
  await waitFor(() => expect(opened).toHaveBeenCalled());
  const order = "gid://corvane/Order/71";
  expect(opened.mock.lastCall?.[0]).toMatchObject({
    entryPointKey: "ORDER_CONFIRMATION_PAGE-quiz-1-7",
    entryPoint: { location: "ORDER_CONFIRMATION_PAGE", type: "PRODUCT_OFFER_CARD" },
    entryPointParams: {
      orderId: order,
      orderGID: order,
      productGID: "gid://corvane/Product/7",
      rezeGID: "gid://corvane/Reze/3",
      productVariantGID: "gid://corvane/ProductVariant/70",
    },
  });
  expect(clicks()).toMatchObject([{ type: "entity_recommendation_clicks", entityId: "quiz", xPos: -1 }]);

  // Once it is there nobody asks any more, but after a mini was open.
  const asked = requests.length;
  await act(() => sleep(600));
  expect(requests).toHaveLength(asked);
  await act(async () => produceEventBusEvent("mini_app_closed", undefined));
  await waitFor(() => expect(requests).toHaveLength(asked + 1));

  await fireEvent.press(screen.getByText("Take it", { includeHiddenElements: true }));
  expect(screen.queryByText("One more", { includeHiddenElements: true })).toBeNull();
});

test("an order without an offer is soon asked about less often", async () => {
  jest.useFakeTimers();
  const { requests, unmount } = await renderPage(<ProductOfferCard orderId="1" corvaneOrderId="71" />, {
    OrderMiniOffers: offers(),
  });
  const askedIn = async (milliseconds: number) => {
    const before = requests.length;
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    return requests.length - before;
  };
  expect(await askedIn(4_000)).toBeGreaterThan(10);
  await askedIn(2_000);
  expect(await askedIn(20_000)).toBe(4);
  await unmount();
  jest.useRealTimers();
});
