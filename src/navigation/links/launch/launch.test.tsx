import { act, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { type TovoNavigation, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { renderApp } from "@/testing/renderApp";
import { urlNavigationFunction } from "../openUrl";
import { handledUrls, sessionLaunchUrlParamsSubscriber, useSessionLaunch } from "./useSessionLaunch";
import { didHandleDeepLink, useStoredDeepLink } from "./useStoredDeepLink";

jest.mock("expo-application", () => ({
  ...jest.requireActual("expo-application"),
  getInstallationTimeAsync: async () => new Date(0),
}));

const Root = createExtendedNativeStackNavigator();
const Nothing = () => null;

let navigation: TovoNavigation;
let launch: ReturnType<typeof useSessionLaunch>;
let stored: ReturnType<typeof useStoredDeepLink>;
function Beside() {
  navigation = useTovoNavigation();
  launch = useSessionLaunch();
  stored = useStoredDeepLink();
  return null;
}

const opened = jest.fn(async (_request: object) => undefined);
const kept = sharedSlot("storedDeepLink", { deepLink: "", skipOnboarding: false });

beforeEach(async () => {
  opened.mockClear();
  didHandleDeepLink.value = false;
  kept.value = { deepLink: "", skipOnboarding: false };
  urlNavigationFunction.navigate = opened;
  await renderApp(
    <>
      <Root.Navigator initialRouteName="AppBoot">
        {["AppBoot", "SmartOnboarding", "App"].map((name) => (
          <Root.Screen key={name} name={name} component={Nothing} />
        ))}
      </Root.Navigator>
      <Beside />
    </>,
  );
});

const arrive = (url: string) => act(async () => launch.handleSessionLaunch(url, false, "deeplink"));
const bootEndsAt = (name: string) => act(async () => navigation.reset({ index: 0, routes: [{ name }] }));

test("a link that comes while the app starts opens above the tabs, once", async () => {
  await arrive("tovoapp://order/1");
  await arrive("tovoapp://order/2");
  expect(opened).not.toHaveBeenCalled();
  await bootEndsAt("App");
  expect(opened.mock.calls).toEqual([[{ url: "tovoapp://order/2", fromDeeplink: true }]]);
  expect(handledUrls).toHaveProperty(["tovoapp://order/2"]);
  expect(sharedSlot("didLaunchViaDeeplink", false).value).toBe(true);
});

test("onboarding comes before a link, which then opens once", async () => {
  await arrive("https://tovo.example/products/5");
  await bootEndsAt("SmartOnboarding");
  expect(opened).not.toHaveBeenCalled();
  expect(kept.value.deepLink).toBe("https://tovo.example/products/5");

  await act(async () => stored.handleDeepLink());
  expect(opened.mock.calls).toEqual([[{ url: "https://tovo.example/products/5" }]]);
  expect(stored.storedDeepLink).toBe("");
  await act(async () => stored.setValue("tovoapp://order/3"));
  await act(async () => stored.handleDeepLink());
  expect(opened).toHaveBeenCalledTimes(1);
});

test.each([
  ["the mail's link signs in during onboarding", "https://tovo.example/sign-in/email?token=1", 1],
  ["an order's code is taken during onboarding", "https://tovo.example/u/download?buyer_token=1", 1],
  ["a sign-in page's return belongs to the sign-in", "tovoapp://auth/outlook/?code=1", 0],
  ["a link that the app does not know is dropped", "tovoapp://nowhere", 0],
])("%s", async (_case, url, times) => {
  await bootEndsAt("SmartOnboarding");
  await arrive(url);
  expect(opened).toHaveBeenCalledTimes(times);
  expect(kept.value.deepLink).toBe("");
});

test.each([
  ["a mailed sign-in link signs in", "https://tovo.example/sign-in/email?token=1", true],
  ["another mailed link waits for what lies behind it", "https://tovo.example/products/5", false],
])("during onboarding, %s", async (_case, target, isOpened) => {
  jest.spyOn(globalThis, "fetch").mockResolvedValue({ url: target } as Response);
  await bootEndsAt("SmartOnboarding");
  await arrive("https://links.tovo.example/email-link/1");
  await waitFor(() => expect(handledUrls).toHaveProperty([target]));
  expect(opened.mock.calls).toEqual(isOpened ? [[{ url: target, fromDeeplink: true }]] : []);
  expect(kept.value.deepLink).toBe(isOpened ? "" : target);
});

test("the app hears what the server found out about the launch", async () => {
  fakeNetwork({
    SessionLaunch: ({ input }: { input: { url: string } }) => ({
      sessionLaunch: { deepLinkPath: input.url },
    }),
  });
  const listener = jest.fn();
  const stop = sessionLaunchUrlParamsSubscriber(listener);
  await arrive("tovoapp://order/1?utm_source=Meta");
  const found = expect.objectContaining({ deepLinkPath: "tovoapp://order/1?utm_source=Meta" });
  await waitFor(() => expect(listener).toHaveBeenCalledWith(found));
  stop();
});
