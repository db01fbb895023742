import { Dimensions } from "react-native";
import { Observability } from "@/observability/client";
import { keyValueStore } from "@/platform/keyValueStore";
import { dataSharingOptOutSignal } from "../consent";
import { analyticsSharedPayload } from "./sharedPayload";
import { getUserAgent, getWebviewUserAgent } from "./userAgent";

const ada = { userId: 1, tovoAccountUuid: "ada-uuid", email: "ada@example.com" };

async function whoIsStored() {
  await new Promise(setImmediate);
  const keys = ["quillet_userId", "analytics_tovoAccountUuid", "analytics_tovoUserEmail"];
  return Promise.all(keys.map((key) => keyValueStore.getItem(key)));
}

test("nothing of a former user is taken for the next one's", async () => {
  await analyticsSharedPayload.prepare;
  const setId = jest.spyOn(Observability.globals, "setId");
  analyticsSharedPayload.setUser(ada);

  analyticsSharedPayload.setUser({ userId: 1 });
  expect(await whoIsStored()).toEqual(["1", "ada-uuid", "ada@example.com"]);
  expect(analyticsSharedPayload.payload.email).toBeUndefined();

  setId.mockClear();
  analyticsSharedPayload.setUser({ userId: 2 });
  expect(await whoIsStored()).toEqual(["2", null, null]);
  expect(setId).toHaveBeenCalledWith({ type: "account", value: undefined });

  analyticsSharedPayload.setUser(ada);
  dataSharingOptOutSignal.value = false;
  setId.mockClear();
  analyticsSharedPayload.clearUserId();
  expect(await whoIsStored()).toEqual([null, null, null]);
  expect(setId.mock.calls).toEqual([[{ type: "user" }], [{ type: "account" }]]);
  expect(dataSharingOptOutSignal.value).toBeUndefined();
});

test.each([
  [320, "small"],
  [321, "phone"],
  [768, "tablet"],
])("a screen %i points wide is %s in the user agent", (width, sizeClass) => {
  jest.spyOn(Dimensions, "get").mockReturnValue({ width, height: 800, scale: 2, fontScale: 1 });
  expect(getUserAgent()).toMatch(new RegExp(`^Tovo App/([^/]*/){5}${sizeClass}$`));
});

test("a web view's user agent names what is known of the app around the page", () => {
  expect(getWebviewUserAgent()).toMatch(/^Tovo App\/([^/]*\/){3}WebView \(locale=en-US\)$/);
  expect(getWebviewUserAgent({ theme: undefined, fontScale: 1.5, surface: "checkout" })).toContain(
    "(fontScale=1.5;surface=checkout;locale=en-US)",
  );
});
