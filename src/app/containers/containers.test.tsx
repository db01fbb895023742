import { act, renderHook, screen, waitFor } from "@testing-library/react-native";
import { AppState, BackHandler, Linking, Platform } from "react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { WEB_SITES } from "@/core/endpoints";
import { produceEventBusEvent } from "@/core/eventBus";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { sharedSlot } from "@/core/state/sharedState";
import { setPersistedState } from "@/core/storage/persistedState";
import { openUrl, urlNavigationFunction } from "@/navigation/links/openUrl";
import { useFlagsOnReturn } from "@/network/flags/useFlagsOnReturn";
import { useNotificationsPermission } from "@/shop/notifications/useNotificationsPermission";
import { renderApp } from "@/testing/renderApp";
import { AppBootOverlay } from "./AppBootOverlay";
import { getHandoffActivityConfig } from "./handoffActivities";
import { PushNotificationConfiguration } from "./PushNotificationConfiguration";
import { SessionLaunchContainer } from "./SessionLaunchContainer";
import { UrlNavigationContainer } from "./UrlNavigationContainer";
import { usePatchAndroidBackButtonHandler } from "./usePatchAndroidBackButtonHandler";

jest.mock("expo-application", () => ({
  ...jest.requireActual("expo-application"),
  getInstallationTimeAsync: async () => new Date(0),
}));
// Each case has a permission of its own.
jest.mock("@/shop/notifications/useNotificationsPermission", () => ({
  useNotificationsPermission: jest.fn(() => ({ permission: "undetermined" })),
}));

beforeEach(() => jest.useFakeTimers({ doNotFake: ["setTimeout", "queueMicrotask", "setImmediate"] }));
afterEach(() => jest.useRealTimers());
const pass = (millis: number) => jest.setSystemTime(Date.now() + millis);

/** To all who ever listened: the test's phone takes nobody away. */
function tell({ addEventListener }: { addEventListener: unknown }, event: string, news: unknown) {
  for (const [name, listen] of jest.mocked(addEventListener as jest.Mock).mock.calls) {
    if (name === event) listen(news);
  }
}

async function comeBack() {
  await act(async () => tell(AppState, "change", "background"));
  await act(async () => tell(AppState, "change", "active"));
}

test("the server hears of each launch once, also when a link brings the user back", async () => {
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue("tovoapp://order/1");
  jest.spyOn(Linking, "addEventListener");
  const { requests, rerender } = await renderApp(<SessionLaunchContainer />, {
    network: { SessionLaunch: { sessionLaunch: { deepLinkPath: null } } },
  });
  await act(async () => tell(Linking, "url", { url: "tovoapp://order/2" }));
  await comeBack();
  pass(1000);
  await comeBack();
  await rerender(<SessionLaunchContainer key="again" />);

  const launches = requests.filter(({ name }) => name === "SessionLaunch");
  const inputs = launches.map(({ sent }) => sent.input as { url?: string; source?: string });
  expect(inputs.map(({ url, source }) => [url, source])).toEqual([
    ["tovoapp://order/1", "initial_launch"],
    ["tovoapp://order/2", "deeplink"],
    [undefined, undefined],
  ]);
});

function OnReturn() {
  useFlagsOnReturn();
  return null;
}

test("features that a start without a network has left out are there when the user comes back", async () => {
  serverFlags.value = EMPTY_ENABLED_FLAGS;
  jest.spyOn(AppState, "addEventListener");
  const flags = { features: ["f_5ce31872"], experiments: [], sessionConsistentFeatures: "" };
  const { requests } = await renderApp(<OnReturn />, { network: { EnabledFlags: { enabledFlags: flags } } });
  await comeBack();
  await waitFor(() => expect(serverFlags.value).toEqual(flags));
  await comeBack();
  expect(requests.filter(({ name }) => name === "EnabledFlags")).toHaveLength(1);
});

test("a link that was opened too early waits for the end of the start", async () => {
  urlNavigationFunction.navigate = undefined;
  const done = jest.fn();
  void openUrl({ url: "" }).then(done);
  await renderApp(<UrlNavigationContainer />);
  expect(done).not.toHaveBeenCalled();
  await act(async () => {
    sharedSlot("appBootNavigationCompleted", undefined).value = true;
  });
  expect(done).toHaveBeenCalledTimes(1);
  expect(sharedSlot("urlNavigation", undefined).value).toBeUndefined();
});

test.each([
  ["nothing reacts", [false, false], 1],
  ["a handler reacts at once", [true], 0],
  ["the second handler reacts", [false, true], 0],
])("a press of the back button counts as unused when %s", async (_case, answers, reports) => {
  jest.replaceProperty(Platform, "OS", "android");
  const handlers: (() => unknown)[] = [];
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_event, handler) => {
    handlers.push(handler as () => unknown);
    return { remove: () => undefined };
  });
  const report = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  await renderHook(usePatchAndroidBackButtonHandler);
  for (const answer of answers) BackHandler.addEventListener("hardwareBackPress", () => answer);
  await act(async () => handlers.some((handler) => handler()));
  expect(report).toHaveBeenCalledTimes(reports);
});

const DAY = 24 * 60 * 60 * 1000;
test.each([
  ["right after a product was saved", 5000, undefined, "undetermined", true],
  ["long after it", 31_000, undefined, "undetermined", false],
  ["a month after the last time", 5000, 30, "undetermined", false],
  ["four months after the last time", 5000, 120, "undetermined", true],
  ["with notifications on", 5000, undefined, "authorized", false],
] as const)(
  "notifications are offered %s: %s ms, %s days, %s",
  async (_case, millis, days, permission, isOffered) => {
    jest.mocked(useNotificationsPermission).mockReturnValue({ permission, refresh: async () => undefined });
    setPersistedState(
      "pushNotificationEducationalPromptShownDate",
      days ? new Date(Date.now() - days * DAY).toISOString() : null,
    );
    await renderApp(<PushNotificationConfiguration />);
    await act(async () => produceEventBusEvent("favorite_added", { variantId: "1" }));
    pass(millis);
    await act(async () => produceEventBusEvent("product_list_sheet_dismissed"));
    expect(screen.queryAllByText("Turn on notifications")).toHaveLength(isOffered ? 1 : 0);
  },
);

test("a video for the start that doesn't begin soon makes way for the first screen", async () => {
  jest.useFakeTimers();
  const bootAsset = sharedSlot("bootAsset", undefined);
  bootAsset.value = { videoUrl: "https://films.test/start.mp4" };
  await renderApp(<AppBootOverlay />);
  await act(async () => jest.advanceTimersByTime(3000));
  expect(bootAsset.value).toBeUndefined();
});

test("other devices go on at the same page of the web", () => {
  const pathOf = (route: string, params?: object) =>
    getHandoffActivityConfig(route, params)?.webpageURL.replace(WEB_SITES.app, "");
  expect(pathOf("Store.Details", { params: { rezeHandle: "oak", collectionId: "7" } })).toBe(
    "/m/oak/collections/7",
  );
  expect(pathOf("Store.Details")).toBeUndefined();
  expect(pathOf("Home.Index")).toBe("");
  expect(pathOf("OrderManagement", { orderId: "1" })).toBeUndefined();
});
