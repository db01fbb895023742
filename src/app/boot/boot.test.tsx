import CookieManager from "@preeternal/react-native-cookie-manager";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Image } from "expo-image";
import { AppNavigator } from "@/app/AppNavigator";
import "@/app/screens";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { UpgradeAppOverlay } from "@/app/containers/UpgradeAppOverlay";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { registerFirstLaunch, resetFirstLaunch } from "@/core/firstLaunch";
import { getOnboardingState } from "@/core/onboardingState";
import { sharedSlot } from "@/core/state/sharedState";
import { setPersistedState } from "@/core/storage/persistedState";
import { type TovoNavigation, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { appBootPriorityLink } from "@/network/links/appBootPriorityLink";
import { isVersionRefused } from "@/network/links/upgradeRequiredLink";
import { forgetUser } from "@/network/session/forgetUser";
import { authStorage } from "@/network/tokens/authStorage";
import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";
import type { Answers } from "@/testing/fakeNetwork";
import { renderApp } from "@/testing/renderApp";
import { setConnected } from "@/testing/setConnected";

const user = (id: string) => ({
  currentUser: {
    __typename: "User",
    id,
    publicId: `public-${id}`,
    tovoAccountUuid: null,
    email: null,
    displayName: null,
  },
  accounts: [],
});
const refused = () => Response.json({ errors: [{ message: "Expired" }] }, { status: 401 });

const GUEST = "200";
const server: Answers = {
  SignInAsGuest: {
    signInAsGuest: {
      authPayload: { accessToken: "guest", refreshToken: "guest-refresh", expiresIn: 3600 },
      userErrors: [],
    },
  },
  CurrentUser: user(GUEST),
  EnabledFlags: { enabledFlags: { features: [], experiments: [], sessionConsistentFeatures: "" } },
  BootAssets: { bootAssets: null },
  UserLogout: { userLogout: { userErrors: [] } },
  AppVersionUpgrade: { appVersionUpgrade: null },
};

let navigation: TovoNavigation;
function Beside() {
  navigation = useTovoNavigation();
  return null;
}
const start = (answers: Answers = {}) =>
  renderApp(
    <>
      <AppNavigator />
      <Beside />
      <ToastContainer />
      <UpgradeAppOverlay />
    </>,
    { network: { ...server, ...answers } },
  );
/** What covers the screens hides them from screen readers, and here itself too, where it is drawn among them. */
const aboveScreens = { includeHiddenElements: true };
const comesTo = (route: string) => waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(route));

Object.assign(CookieManager, { clearAllStores: async () => true });
const reported = jest.spyOn(analyticsReporter, "reportEvent");

beforeEach(async () => {
  reported.mockClear();
  sharedSlot("toastDescription", null).value = null;
  isVersionRefused.value = false;
  for (const key of await keyValueStore.getAllKeys()) await keyValueStore.removeItem(key);
  await resetFirstLaunch();
  await authStorage.clear();
});

// A sign-out closes the gate, which would hold the test until it opens by itself.
afterEach(() => appBootPriorityLink.ungateImmediately());

/** Somebody has used the app before, and is signed in. */
async function useAppBefore({ onboarded = true } = {}) {
  await registerFirstLaunch();
  await resetFirstLaunch();
  await authStorage.storeAuthTokens("known", "known-refresh");
  setPersistedState("smartOnboardingState", onboarded ? "SMART_ONBOARDING_ENDED" : null);
}

test("whoever has been through onboarding comes to the tabs, others go on with it", async () => {
  await useAppBefore();
  const { requests, unmount } = await start({ CurrentUser: user("100") });
  await comesTo("Home.Index");
  expect(requests.map(({ name }) => name)).not.toContain("SignInAsGuest");
  // Perhaps they began it anew, and closed the app: links with an order's code would wait for its end.
  await waitFor(async () => expect(await getOnboardingState()).toBe("completed"));
  await unmount();

  await useAppBefore({ onboarded: false });
  await start({ CurrentUser: user("100") });
  await comesTo("SmartOnboarding.Start");
});

test("an installation that finds tokens of an earlier one begins with a new guest", async () => {
  await authStorage.storeAuthTokens("known", "known-refresh");
  let isGuest = false;
  await start({
    CurrentUser: () => user(isGuest ? GUEST : "100"),
    SignInAsGuest: () => {
      isGuest = true;
      return server.SignInAsGuest;
    },
  });
  await comesTo("SmartOnboarding.Start");
  expect(await authStorage.get("accessToken")).toBe("guest");
  expect(reported.mock.calls.map(([event]) => event)).toContainEqual({
    type: "new_user_create",
    accessTokenAvailable: true,
    firstLaunch: true,
    previousUserId: "100",
  });
  expect(await keyValueStore.getItem("isReturningUser")).toBe("true");

  // The whole first run counts as the first launch, yet a second boot keeps who has signed in meanwhile.
  await authStorage.storeAuthTokens("signed in", "signed-in-refresh");
  await act(() => navigation.reset({ index: 0, routes: [{ name: "AppBoot" }] }));
  await comesTo("SmartOnboarding.Start");
  expect(await authStorage.get("accessToken")).toBe("signed in");
});

test("the first start, which clears the cache, still learns of a newer version", async () => {
  let times = 0;
  const upgrade = { appVersionUpgrade: { required: false, recommended: true } };
  await start({ AppVersionUpgrade: () => (times++ ? upgrade : new Promise(() => {})) });
  await screen.findByText("A new version is here", aboveScreens);
  expect(screen.queryByText("A new version is here")).toBeNull();
});

test("a server that cannot be reached costs nobody their session, and the user can try again", async () => {
  await useAppBefore();
  const { requests } = await start({ CurrentUser: new Error("Down") });
  const times = (name: string) => requests.filter((request) => request.name === name).length;
  await fireEvent.press(await screen.findByText("Try again"));
  await waitFor(() => expect(times("CurrentUser")).toBeGreaterThan(3));
  expect(times("SignInAsGuest")).toBe(0);
  expect(await authStorage.get("accessToken")).toBe("known");
});

test("the app starts by itself once the phone is connected again", async () => {
  await useAppBefore();
  let isDown = true;
  await start({ CurrentUser: () => (isDown ? Promise.reject(new Error("Down")) : user("100")) });
  await setConnected(false);
  await screen.findByText("Try again");
  isDown = false;
  await setConnected(true);
  await comesTo("Home.Index");
  // The home feed, which nobody answers here, soon says "Try again" as well.
  await waitFor(() => expect(screen.queryByText("We can’t reach Tovo right now.")).toBeNull());
});

test("the way to try again comes back when it is swiped away", async () => {
  await useAppBefore();
  await start({ CurrentUser: new Error("Down") });
  await screen.findByText("Try again");
  await act(async () => {
    sharedSlot("toastDescription", null).value = null;
  });
  await screen.findByText("Try again");
});

test("decorations that are slow to come hold nobody up", async () => {
  await useAppBefore();
  const never = () => new Promise(() => undefined);
  await start({ CurrentUser: user("100"), BootAssets: never, ShoppingEvents: never });
  await comesTo("Home.Index");
});

const aPicture = { __typename: "Image", url: "https://pictures.test/sale" };
test.each([
  ["that is there covers the first screen", Promise.resolve(true), aPicture],
  ["that is slow to come is left out", new Promise<boolean>(() => undefined), undefined],
])("a picture for the start %s", async (_, isThere, shown) => {
  jest.spyOn(Image, "prefetch").mockReturnValue(isThere);
  await useAppBefore();
  const bootAssets = { __typename: "BootAssets", image: aPicture, videoUrl: null };
  await start({ CurrentUser: user("100"), BootAssets: { bootAssets } });
  await comesTo("Home.Index");
  expect(sharedSlot("bootAsset", undefined).value?.image).toEqual(shown);
});

test("a known user waits only so long for a server that doesn't answer", async () => {
  // The request itself would never end.
  const limit = jest.replaceProperty(NETWORK_CONSTANTS, "REQUEST_TIMEOUT_MILLIS", 600_000 as 10_000);
  await useAppBefore();
  await start({ CurrentUser: user("100"), EnabledFlags: () => new Promise(() => undefined) });
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe("Home.Index"), { timeout: 30_000 });
  limit.restore();
});

test("a version that the server refuses asks for the newer one", async () => {
  await start({ SignInAsGuest: () => Response.json({ errors: [{ message: "Too old" }] }, { status: 426 }) });
  await screen.findByTestId("UpgradeAppOverlay", aboveScreens);
  expect(screen.queryByText("Try again")).toBeNull();
});

test("a phone that can keep nothing locks nobody out", async () => {
  const full = () => Promise.reject(new Error("full"));
  const writes = [keyValueStore, secureStore].map((store) =>
    jest.spyOn(store, "setItem").mockImplementation(full),
  );
  const { requests } = await start();
  await comesTo("SmartOnboarding.Start");
  expect(requests.filter(({ name }) => name === "SignInAsGuest")).toHaveLength(1);
  for (const write of writes) write.mockRestore();
});

test.each([
  { later: "readable", route: "Home.Index", guests: 0 },
  { later: "unreadable", route: "SmartOnboarding.Start", guests: 1 },
])("tokens that the phone cannot read wait for the user, then $later", async ({ later, route, guests }) => {
  await useAppBefore();
  const read = jest.spyOn(authStorage, "get").mockRejectedValue(new Error("locked"));
  const { requests } = await start();
  const signedIn = () => requests.filter(({ name }) => name === "SignInAsGuest").length;
  const retry = await screen.findByText("Try again");
  expect(signedIn()).toBe(0);

  if (later === "readable") read.mockRestore();
  await fireEvent.press(retry);
  await comesTo(route);
  expect(signedIn()).toBe(guests);
  read.mockRestore();
});

test.each(["CurrentUser", "EnabledFlags"])(
  "a session that the server ended, as %s shows, makes room for one new guest",
  async (operation) => {
    await useAppBefore();
    let isGuest = false;
    const { requests } = await start({
      [operation]: () => (isGuest ? server[operation] : refused()),
      RefreshAccessToken: { accessTokenRefresh: { authPayload: null, userErrors: [{ message: "Revoked" }] } },
      SignInAsGuest: () => {
        isGuest = true;
        return server.SignInAsGuest;
      },
    });
    await comesTo("SmartOnboarding.Start");
    expect(requests.filter(({ name }) => name === "SignInAsGuest")).toHaveLength(1);
  },
);

test("after a sign-out nothing tells of the old user, and a new guest begins", async () => {
  await useAppBefore();
  let isSignedOut = false;
  const { requests } = await start({
    CurrentUser: () => user(isSignedOut ? GUEST : "100"),
    UserLogout: () => {
      isSignedOut = true;
      return server.UserLogout;
    },
  });
  await comesTo("Home.Index");
  await act(() => navigation.navigate("SignOut"));
  await comesTo("SmartOnboarding.Start");
  expect(requests.filter(({ name }) => name === "SignInAsGuest")).toHaveLength(1);
  expect(reported.mock.calls.map(([event]) => event)).toContainEqual(
    expect.objectContaining({ type: "new_user_create", firstLaunch: false, previousUserId: "100" }),
  );
  const keys = await keyValueStore.getAllKeys();
  const values = await Promise.all(keys.map((key) => keyValueStore.getItem(key)));
  expect(values.filter((value) => value?.includes("100"))).toEqual([]);
});

test("a deleted account whose user closed the app ends at the next start, and no event tells of it", async () => {
  await useAppBefore();
  let isGuest = false;
  const answers = {
    CurrentUser: () => user(isGuest ? GUEST : "100"),
    SignInAsGuest: () => {
      isGuest = true;
      return server.SignInAsGuest;
    },
  };
  const { unmount } = await start(answers);
  await comesTo("Home.Index");
  await act(forgetUser);
  await unmount();

  const { requests } = await start(answers);
  await comesTo("SmartOnboarding.Start");
  expect(requests.map(({ name }) => name)).toContain("UserLogout");
  const [created] = reported.mock.calls
    .map(([event]) => event)
    .filter(({ type }) => type === "new_user_create");
  expect(created).toEqual({ type: "new_user_create", accessTokenAvailable: false, firstLaunch: false });
  expect(await keyValueStore.getItem("isAccountDeleted")).toBeNull();
});
