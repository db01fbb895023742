import { act, fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import { AppState, Text } from "react-native";
import { createGestureController, getByGestureTestId } from "react-native-gesture-handler/jest-utils";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { Experiment, FeatureFlag, Variant } from "@/core/flags/ids";
import { sleep } from "@/core/lib/sleep";
import { sharedSlot } from "@/core/state/sharedState";
import { keyValueStore } from "@/platform/keyValueStore";
import { useTheme } from "@/shared/components/theme/theme";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";
import { useAppState } from "../underCart/appState";
import type { ScreenName } from "../useTovoNavigation";
import { showInCartButton } from "./cart/cartContents";
import { registerDynamicTabBar } from "./dynamic/DynamicBottomTabBar";

let app: Awaited<ReturnType<typeof renderNavigation>>;
let appState: ReturnType<typeof useAppState>;
function Beside() {
  appState = useAppState();
  return null;
}
const start = async (network?: Answers) => {
  app = await renderNavigation(<Beside />, { network });
};

const tab = (name: string) => screen.getByTestId(`tab-item-${name}`);
const press = (name: string) => fireEvent.press(tab(name));
const go = (name: ScreenName, params?: object) => act(async () => app.navigation.navigate(name, params));
const path = () => focusedRoutes(app.navigation.getState()).map(({ name }) => name);

afterEach(async () => {
  serverFlags.value = undefined;
  showInCartButton({ hasActiveCarts: false, productsCount: 0 });
});

test.each([
  ["no agent", [], [], "Search", "floating"],
  ["the agent", [FeatureFlag.NativeAgent], [], "Threads", "dynamic"],
  ["dynamic heights", [], [Experiment.DynamicHeights], "Search", "dynamic"],
  ["both", [FeatureFlag.NativeAgent], [Experiment.DynamicHeights], "Search", "dynamic"],
])("with %s there are these tabs, in this bar", async (_case, features, experiments, second, bar) => {
  serverFlags.value = {
    ...EMPTY_ENABLED_FLAGS,
    features,
    experiments: experiments.map((id) => `${id}=${Variant.Treatment}`),
  };
  await start();
  const tabs = app.navigation.getState()?.routes[0]?.state?.routes.map(({ name }) => name);
  expect(tabs).toEqual(["Home", second, "Orders", "Account"]);
  expect(screen.queryAllByTestId(/^tab-item-/)).toHaveLength(bar === "floating" ? 4 : 0);
});

const BarTheme = () => <Text>{`${useTheme().type} bar`}</Text>;

test("the bar is dark over a dark home only", async () => {
  registerDynamicTabBar(() => BarTheme);
  serverFlags.value = {
    ...EMPTY_ENABLED_FLAGS,
    features: [FeatureFlag.DarkMode],
    experiments: [`${Experiment.DynamicHeights}=${Variant.Treatment}`],
  };
  await start();
  await screen.findByText("dark bar");
  await go("Product.Details", { productId: "1" });
  await screen.findByText("light bar");
});

test("tabs keep their pages; the focused one's leads to its first, the back button to the one before", async () => {
  await start();
  expect(screen.queryByTestId("header-back")).toBeNull();
  await go("Product.Details", { productId: "1" });
  await press("Orders");
  expect(path()).toEqual(["App", "Orders", "Orders.Index"]);
  expect(app.page.getActiveTab()).toBe("Orders");
  expect(tab("Orders")).toBeSelected();
  expect(tab("Home")).not.toBeSelected();

  await press("Home");
  expect(path()).toEqual(["App", "Home", "Product.Details"]);
  await go("Product.Details", { productId: "2" });
  await fireEvent.press(screen.getAllByTestId("header-back").at(-1) as never);
  expect(path()).toEqual(["App", "Home", "Product.Details"]);
  await press("Home");
  await waitFor(() => expect(path()).toEqual(["App", "Home", "Home.Index"]));
});

describe("the cart", () => {
  const pressCart = () => fireEvent.press(screen.getByRole("button", { name: "Cart" }));
  const isOpen = () => screen.queryByText("Keep shopping") !== null;
  const drag = (translationY: number, velocityY: number) =>
    act(async () => {
      const finger = createGestureController(getByGestureTestId("UnderCartPan"));
      finger.begin();
      finger.activate();
      finger.update({ translationY });
      finger.end({ translationY, velocityY });
    });

  test("its button comes with the first product and counts up to 99", async () => {
    await start();
    expect(screen.queryByRole("button", { name: "Cart" })).toBeNull();
    await act(async () => produceEventBusEvent("adding_to_cart", {}));
    screen.getByRole("button", { name: "Cart" });
    await act(async () => showInCartButton({ hasActiveCarts: true, productsCount: 120 }));
    screen.getByText("99");
    await act(async () => showInCartButton({ hasActiveCarts: false, productsCount: 0 }));
    expect(screen.queryByRole("button", { name: "Cart" })).toBeNull();
  });

  test.each([
    ["a press on the page's strip", () => fireEvent.press(screen.getByText("Keep shopping")), true],
    ["a drag", () => drag(300, 0), true],
    ["another tab", () => go("Orders"), false],
    ["another page", () => go("Product.Details", { productId: "1" }), false],
    [
      "the end of the session",
      () => act(async () => app.navigation.reset({ index: 0, routes: [{ name: "Modals" }] })),
      false,
    ],
  ])("%s closes it", async (_case, close, closedManually) => {
    await start();
    await act(async () => showInCartButton({ hasActiveCarts: true, productsCount: 1 }));
    await pressCart();
    expect(isOpen()).toBe(true);
    expect(app.page.getPageType()).toBe(PageType.CartList);
    await close();
    expect(isOpen()).toBe(false);
    expect(appState.underCartState.value.closedManually).toBe(closedManually);
  });
});

const parcelPush = () => act(async () => produceEventBusEvent("tracker_notification_received"));
const pushInBackground = () =>
  act(async () => {
    await keyValueStore.setItem("hasUnreadOrdersAndTrackersNotifications", "true");
    for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (event !== "change") continue;
      listener("background");
      listener("active");
    }
  });

test.each([
  ["a push about a parcel", parcelPush, 0, true],
  ["a push while the app was in the background", pushInBackground, 0, true],
  ["unread notices", undefined, 2, true],
  ["nothing new", undefined, 0, false],
])("%s: whether the Orders tab has a dot, until it is opened", async (_case, happen, unreadCount, isLit) => {
  await start({ UnreadNotificationsCount: { notificationFeed: { unreadCount } } });
  await happen?.();
  const isShown = () => within(tab("Orders")).queryByTestId("animated-badge-container") !== null;
  await waitFor(() => expect(isShown()).toBe(isLit));
  await press("Orders");
  expect(isShown()).toBe(false);
  // The server goes on counting what it has not heard of.
  await press("Home");
  expect(isShown()).toBe(unreadCount > 0);
});

test.each([
  ["is opened once there are tabs", false, ""],
  ["waits for the end of onboarding", true, "tovoapp://orders"],
])("a link that came early %s", async (_case, skipOnboarding, left) => {
  const stored = sharedSlot("storedDeepLink", { deepLink: "", skipOnboarding: false });
  stored.value = { deepLink: "tovoapp://orders", skipOnboarding };
  await start();
  await act(() => sleep(1));
  expect(stored.value.deepLink).toBe(left);
});
