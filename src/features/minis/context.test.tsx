import { act, cleanup, waitFor } from "@testing-library/react-native";
import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";
import type { InMiniAppContextType } from "@/shop/minis/useMiniAppContext";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { renderApp } from "@/testing/renderApp";
import { miniLoaders } from "./catalogue";
import { clearMinisKeychain } from "./clearMinisKeychain";
import { MiniAppContextProvider } from "./MiniAppContextProvider";
import { getConsentStorageKey } from "./storageKeys";

const manifest = { handle: "planner", permissions: ["CAMERA"] };
Object.assign(miniLoaders, {
  planner: { ViewerRoot: () => () => null, manifest: async () => ({ manifest }) },
});

let context: InMiniAppContextType;
function Mini() {
  context = useMiniAppContext(true);
  return null;
}

const scope = (name: string) => ({ __typename: "MiniScope", name });
const quiz = {
  __typename: "Mini",
  id: "1",
  uuid: "quiz-uuid",
  handle: "quiz",
  bundleUrl: "https://minis.example/quiz.zip",
  trustedDomains: ["quiz.example"],
  platformVersion: "0.8",
  scopesV2: [scope("ORDERS"), scope("NEWER_THAN_THE_APP")],
  grantedScopesV2: [],
};

async function open(
  mini: Omit<Parameters<typeof MiniAppContextProvider>[0], "children">,
  network: Record<string, unknown> = {},
) {
  await cleanup();
  context = { ...context, isLoading: true };
  const { requests } = await renderApp(
    <MiniAppContextProvider {...mini}>
      <Mini />
    </MiniAppContextProvider>,
    { network },
  );
  await waitFor(() => expect(context.isLoading).toBe(false));
  await waitFor(() => expect(context.hasAcceptedTermsAndPrivacy).not.toBeNull());
  return requests;
}

test.each([
  ["a web mini", "quiz", { MiniInfo: { mini: quiz } }, undefined, { trusted_domains: ["quiz.example"] }],
  ["one that comes with the app", "planner", { MiniInfo: { mini: null } }, undefined, manifest],
  ["that one offline", "planner", {}, undefined, manifest],
  ["an unknown one", "quiz", { MiniInfo: { mini: null } }, "miniNotFound", {}],
  [
    "one newer than the app",
    "quiz",
    { MiniInfo: { mini: { ...quiz, bundleUrl: null } } },
    "miniNotFound",
    {},
  ],
  [
    "a newer platform",
    "quiz",
    { MiniInfo: { mini: { ...quiz, platformVersion: "0.9" } } },
    "platformIncompatible",
    {},
  ],
  ["an unknown one offline", "quiz", {}, "consentError", {}],
])("whether a mini can run: %s", async (_case, id, network, navigationError, expected) => {
  await open({ id }, network);
  expect(context.navigationError).toBe(navigationError);
  expect(context.manifest).toMatchObject(expected);
});

test("the user is asked until the server has taken the answer", async () => {
  const answer = jest.fn().mockReturnValueOnce({
    miniScopesGrant: { userErrors: [{ __typename: "UserError", message: "Not now" }] },
  });
  answer.mockReturnValue({
    miniScopesGrant: { mini: { ...quiz, grantedScopesV2: [scope("ORDERS")] }, userErrors: [] },
  });
  const requests = await open({ id: "quiz" }, { MiniInfo: { mini: quiz }, MiniScopesGrant: answer });
  await act(() => expect(context.acceptScopes()).rejects.toThrow("Not now"));
  expect(context.consent).toBe("required");
  await act(() => context.acceptScopes());
  expect(context.consent).toBe("granted");
  expect(requests.at(-1)?.sent).toEqual({ miniHandle: "quiz", scopes: ["ORDERS"] });
});

test("what the user has accepted before counts for this mini alone, and not for a developer's of its name", async () => {
  const network = { MiniInfo: { mini: { ...quiz, uuid: null } } };
  await open({ id: "quiz" }, network);
  expect(context).toMatchObject({ hasAcceptedTermsAndPrivacy: false, approvedPermissions: [] });
  await act(async () => context.setHasAcceptedTermsAndPrivacy(true));
  await keyValueStore.setItem("@tovo-minis-internal/quiz_permissions/CAMERA", "granted");
  await keyValueStore.setItem("@tovo-minis-internal/quiz_permissions/MOTION", "denied");

  await open({ id: "quiz" }, network);
  await waitFor(() => expect(context.approvedPermissions).toEqual(["CAMERA"]));
  expect(context.hasAcceptedTermsAndPrivacy).toBe(true);

  const params = { devServerUrl: "http://localhost:5173", scopes: ["orders"], trustedDomains: "oops" };
  const requests = await open({ id: "quiz", encodedDevParams: btoa(JSON.stringify(params)) });
  await act(async () => undefined);
  expect(context).toMatchObject({
    approvedPermissions: [],
    consent: "notRequired",
    grantedScopes: [{ handle: "orders" }],
    manifest: { trusted_domains: [] },
  });
  expect(requests.filter(({ name }) => name === "MiniInfo")).toEqual([]);
});

test("terms that can't be read are asked for again", async () => {
  jest.spyOn(keyValueStore, "getItem").mockRejectedValue(new Error("The disk is full"));
  await open({ id: "quiz" }, { MiniInfo: { mini: quiz } });
  expect(context.hasAcceptedTermsAndPrivacy).toBe(false);
  jest.restoreAllMocks();
});

test("the minis' secrets go, and nothing else", async () => {
  for (const key of ["@tovo-minis/quiz/", "@tovo-minis-internal/x", "accessToken"]) {
    await secureStore.setItem(key, "secret");
  }
  await clearMinisKeychain();
  expect(await secureStore.getAllKeys()).toEqual(["accessToken"]);
});

test("what one developer's server may do, another may not, whatever its link calls the mini", () => {
  const keyOf = (devServerUrl: string) =>
    getConsentStorageKey({
      handle: "quiz",
      scope: "orders",
      encodedDevParams: btoa(JSON.stringify({ devServerUrl })),
    });
  expect(keyOf("http://192.168.0.7:5173/new")).toBe(keyOf("http://192.168.0.7:5173"));
  expect(keyOf("http://192.168.0.7:5173")).not.toBe(keyOf("https://quiz.example"));
});
