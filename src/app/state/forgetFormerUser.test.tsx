import CookieManager from "@preeternal/react-native-cookie-manager";
import { act, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { outlookAccessTokens, outlookRefreshTokens } from "@/features/order-import/outlook/tokenStore";
import { loadVerificationToken, saveVerificationToken } from "@/features/pay/approval/verificationToken";
import { getFormattedBeaconsHeader, getFormattedLocationHeader } from "@/network/links/placeHeaders";
import { useRegisterUser } from "@/network/session/useRegisterUser";
import { useUnregisterUser } from "@/network/session/useUnregisterUser";
import { authStorage } from "@/network/tokens/authStorage";
import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";
import { renderApp } from "@/testing/renderApp";
import { followUser } from "./followUser";

const session = {} as {
  register: ReturnType<typeof useRegisterUser>;
  unregister: ReturnType<typeof useUnregisterUser>;
};
function Session() {
  session.register = useRegisterUser({ skipPrefetchHomeFeed: true });
  session.unregister = useUnregisterUser();
  return null;
}

const outfits = "@tovo-minis/planner/outfits";
const developersServers = "@mini-apps/minis-dev-mode-visited-minis";

const kept = async () => [
  await authStorage.get("basicAccountSignupToken"),
  await outlookAccessTokens.get("ada@mail.example"),
  await outlookRefreshTokens.get("ada@mail.example"),
  (await loadVerificationToken()).token,
  await getPersistedState("rezeRecentSearches"),
  sharedSlot("shipsToCountry", undefined).value,
  await getFormattedLocationHeader(),
  await getFormattedBeaconsHeader(),
  await getPersistedState("hasUnreadOrdersAndTrackersNotifications"),
  await keyValueStore.getItem("optimisticAvatar"),
  await keyValueStore.getItem(outfits),
  await keyValueStore.getItem("@tovo-minis-internal/planner_permissions/CAMERA"),
  await keyValueStore.getItem("@tovo-minis-consent/planner/orders-approval"),
  await secureStore.getItem("@tovo-minis/planner/"),
  await keyValueStore.getItem(developersServers),
  await keyValueStore.getItem("remoteMiniParamsCache"),
];

Object.assign(CookieManager, { clearAllStores: jest.fn() });
beforeAll(followUser);

test.each([
  ["who signs out", () => session.unregister(), null],
  ["in whose place another signs in", () => session.register({ userId: "13" }), "token"],
])("nothing is left of a user %s, and the new session stays", async (_, leave, token) => {
  await renderApp(<Session />, {
    network: {
      CurrentUser: { currentUser: null, accounts: [] },
      EnabledFlags: { enabledFlags: { features: [], experiments: [], sessionConsistentFeatures: "" } },
    },
  });
  await act(() => session.register({ userId: "12" }));
  await authStorage.set("basicAccountSignupToken", "mail");
  await outlookAccessTokens.set("ada@mail.example", "access");
  await outlookRefreshTokens.set("ada@mail.example", "refresh");
  await saveVerificationToken("approved", "2999-01-01");
  setPersistedState("rezeRecentSearches", { 7: ["a present for Ben"] });
  sharedSlot("shipsToCountry", undefined).value = { code: "CA", name: "Canada" };
  await CachedAsyncStorage.setItem("deviceLocation", '{"coords":{"latitude":52.5}}');
  await CachedAsyncStorage.setItem("beaconsDetected", "[]");
  setPersistedState("hasUnreadOrdersAndTrackersNotifications", true);
  await keyValueStore.setItem("optimisticAvatar", "{}");
  await keyValueStore.setItem(outfits, "[1, 2, 3]");
  await keyValueStore.setItem("@tovo-minis-internal/planner_permissions/CAMERA", "granted");
  await keyValueStore.setItem("@tovo-minis-consent/planner/orders-approval", "1");
  await secureStore.setItem("@tovo-minis/planner/", "secret");
  await keyValueStore.setItem(developersServers, '["http://192.168.0.7:8081"]');
  await keyValueStore.setItem("remoteMiniParamsCache", "{}");
  await authStorage.storeAuthTokens("token", "refresh");
  expect((await kept()).every(Boolean)).toBe(true);

  await act(leave);
  expect((await kept()).filter(Boolean)).toEqual([]);
  expect(await authStorage.get("accessToken")).toBe(token);

  // Nobody else has what they made in minis.
  await act(() => session.register({ userId: "14" }));
  expect(await keyValueStore.getItem(outfits)).toBeNull();
  await act(() => session.register({ userId: "12" }));
  await waitFor(async () => expect(await keyValueStore.getItem(outfits)).toBe("[1, 2, 3]"));
});
