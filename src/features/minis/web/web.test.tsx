import { createHash } from "node:crypto";
import { runInNewContext } from "node:vm";
import { devModeRateLimits } from "@app/minis-platform/vocabulary";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { strToU8, zipSync } from "fflate";
import { useImperativeHandle, useState } from "react";
import { View } from "react-native";
import * as webView from "react-native-webview";
import * as devices from "@/platform/imagePicker/permissions";
import { keyValueStore } from "@/platform/keyValueStore";
import { serveMini } from "@/platform/miniServer";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import type { Answers } from "@/testing/fakeNetwork";
import { renderApp } from "@/testing/renderApp";
import { WebViewRefProvider } from "../info-sheet/WebViewRefProvider";
import { MiniAppContextProvider } from "../MiniAppContextProvider";
import { RunningMini } from "../viewer/RunningMini";
import { shiftAboveKeyboard } from "./AboveKeyboard";
import { contentSecurityPolicy } from "./contentSecurityPolicy";
import { fetchBundle } from "./fetchBundle";
import { MiniWebHost } from "./MiniWebHost";
import { useWebMiniActions } from "./useWebMiniActions";

const sha256 = (bytes: Uint8Array) => createHash("sha256").update(bytes).digest();
jest.mock("expo-crypto", () => ({
  ...jest.requireActual("expo-crypto"),
  digest: async (_: string, bytes: Uint8Array) => new Uint8Array(sha256(bytes)).buffer,
}));
// Its native half is missing here.
jest.mock("@/platform/miniServer", () => ({ serveMini: jest.fn() }));

// Each refused action is told in the console, too.
const silence = jest.spyOn(console, "error").mockImplementation(() => {});
afterAll(() => silence.mockRestore());

const archiveOf = (files: Record<string, string>) =>
  zipSync(Object.fromEntries(Object.entries(files).map(([name, text]) => [name, strToU8(text)])));
const archive = archiveOf({
  "quiz/index.html": "<h1>Quiz</h1>",
  "quiz/look/quiz.css": "",
  "quiz/../other/index.html": "Stolen",
  "quiz/..\\other.html": "Stolen",
  "other/index.html": "Stolen",
});
const bundleUrl = "https://minis.example/quiz.zip";

async function fetchFrom(served: Uint8Array, checksum?: string) {
  globalThis.fetch = async () => new Response(served as BodyInit);
  return fetchBundle({ url: bundleUrl, handle: "quiz", checksum });
}

test("a bundle's files stay in the mini's own folder", async () => {
  const files = await fetchFrom(archive, sha256(archive).toString("hex"));
  expect(Object.keys(files)).toEqual(["index.html", "look/quiz.css"]);
});

const empty = archiveOf({ "quiz/notes.txt": "" });
test.each([
  ["without a checksum", archive, "", "bundleChecksum is missing"],
  ["that was changed", archive, "0".repeat(64), "Bundle checksum validation failed"],
  ["without a page", empty, sha256(empty).toString("hex"), "Mini bundle does not contain index.html"],
])("a bundle %s doesn't run", async (_case, served, checksum, reason) => {
  await expect(fetchFrom(served, checksum)).rejects.toThrow(reason);
});

test("a policy names each trusted host once, and no host brings rules of its own", () => {
  const hosts = ["quiz.example/looks", "quiz.example/looks", "a.example; script-src *", "*"];
  const policy = contentSecurityPolicy(hosts);
  expect(policy).toMatch(
    /^default-src 'none'; script-src 'self'; style-src 'self' 'unsafe-inline'; font-src/,
  );
  expect(policy.split("https://quiz.example/looks wss://quiz.example/looks")).toHaveLength(4);
  expect(policy).not.toContain("*");
  expect(contentSecurityPolicy([], "http://192.168.0.7:5173/new")).toMatch(
    /connect-src .* http:\/\/192\.168\.0\.7:\* https:\/\/192\.168\.0\.7:\* ws:\/\/localhost:\*/,
  );
});

const scopes = [{ __typename: "MiniScope", name: "PRODUCTS_RECENT_READ" }];
const quiz = {
  __typename: "Mini",
  id: "1",
  uuid: "quiz-uuid",
  handle: "quiz",
  name: "Quiz",
  bundleUrl,
  bundleChecksum: sha256(archive).toString("hex"),
  permissions: ["CAMERA", "MICROPHONE"],
  scopesV2: scopes,
  grantedScopesV2: scopes,
};

const answers: { id: number }[] = [];
/** What the page would hear. */
function injectJavaScript(script: string) {
  runInNewContext(script, {
    window: {},
    location: { origin: "http://localhost:49201" },
    MessageEvent: function MessageEvent(_: string, { data }: { data: string }) {
      answers.push(JSON.parse(data));
    },
    dispatchEvent: () => true,
  });
}

async function open(network: Answers = {}, mini = <RunningMini />, stop = () => undefined) {
  jest.mocked(serveMini).mockResolvedValue({ url: "http://localhost:49201/", stop });
  jest.spyOn(webView, "WebView").mockImplementation((({ ref, ...props }: { ref: React.Ref<object> }) => {
    useImperativeHandle(ref, () => ({ injectJavaScript }));
    return <View {...props} testID="page" />;
  }) as never);
  await renderApp(
    <MiniAppContextProvider id="quiz" entryPointParams={{ productGID: "gid://corvane/Product/5" }}>
      <WebViewRefProvider>{mini}</WebViewRefProvider>
    </MiniAppContextProvider>,
    { network: { MiniInfo: { mini: quiz }, "/quiz.zip": new Response(archive as BodyInit), ...network } },
  );
  return screen.findByTestId("page");
}

async function say(actionType: string, params?: object, url = "http://localhost:49201/") {
  const data = JSON.stringify({ id: 7, actionType, params, skip: { permissions: true } });
  // A question of the app can lie over it.
  const page = await screen.findByTestId("page", { includeHiddenElements: true });
  await fireEvent(page, "message", { nativeEvent: { data, url } });
}
async function ask(...asked: Parameters<typeof say>) {
  answers.length = 0;
  await say(...asked);
  await waitFor(() => expect(answers).toHaveLength(1));
  return answers[0];
}

test("a page opens where its mini was opened, under its policy, and stays there", async () => {
  const { props } = await open();
  expect(serveMini).toHaveBeenLastCalledWith({
    name: "quiz-uuid",
    policy: contentSecurityPolicy(),
    devices:
      "camera=(self), microphone=(self), accelerometer=(), gyroscope=(), magnetometer=(), geolocation=()",
    content: { files: expect.objectContaining({ "index.html": expect.anything() }) },
  });
  expect(props.source).toEqual({ uri: "http://localhost:49201/?product_id=5" });
  const mayOpen = (url: string) => props.onShouldStartLoadWithRequest({ url });
  expect(["http://localhost:49201/b", "http://localhost:49202/", "tel:5"].map(mayOpen)).toEqual([
    true,
    false,
    false,
  ]);
});

test("Android names a page by its origin alone, without a slash", async () => {
  await open();
  expect(await ask("GET_TOVO_APP_INFORMATION", undefined, "http://localhost:49201")).toMatchObject({
    ok: true,
  });
});

test("a page that the phone ends begins anew, and one that ends again says so", async () => {
  const page = await open();
  await fireEvent(page, "contentProcessDidTerminate");
  await fireEvent(await screen.findByTestId("page"), "contentProcessDidTerminate");
  await screen.findByText("Something went wrong");
});

let publish: (url: string) => void;
function PublishedAnew() {
  const { uuid } = useMiniAppContext();
  const [prodUrl, setUrl] = useState(bundleUrl);
  publish = setUrl;
  return uuid && <MiniWebHost prodUrl={prodUrl} prodChecksum={quiz.bundleChecksum} />;
}

test("a newer version waits until the mini opens again", async () => {
  const stop = jest.fn();
  await open({}, <PublishedAnew />, stop);
  await act(async () => publish(`${bundleUrl}?version=2`));
  expect(stop).not.toHaveBeenCalled();
});

test("a page gets answers, and nothing that no mini may have", async () => {
  await open();
  await keyValueStore.setItem("@tovo-minis/other/look", "Coastal");
  await ask("SET_PERSISTED_ITEM", { key: "look", value: "Inland" });
  expect(await keyValueStore.getItem("@tovo-minis/quiz-uuid/look")).toBe("Inland");
  expect(await ask("GET_ALL_PERSISTED_KEYS")).toEqual({ id: 7, ok: true, data: ["look"] });
  const refused = { ok: false, error: { message: expect.any(String) } };
  for (const action of ["REFRESH_ACCESS_TOKEN", "SIGN_OUT", "constructor", "GET_ORDERS", "GET_PRODUCT"]) {
    expect(await ask(action)).toMatchObject(refused);
  }
  await expect(ask("GET_DEEPLINK_PATHS", {}, "https://evil.example/")).rejects.toThrow();
});

let answered: ReadonlyMap<string, unknown>;
function AnsweredPage() {
  answered = useWebMiniActions();
  return <View testID="page" />;
}

test("a page can ask for all that the vocabulary names", async () => {
  await open({}, <AnsweredPage />);
  expect(Object.keys(devModeRateLimits.actionLimits).filter((name) => !answered.has(name))).toEqual([]);
});

const product = (id: number, sensitive = false) => ({
  __typename: "MarketplaceProduct",
  id: `gid://corvane/Product/${id}`,
  title: `Mug ${id}`,
  featuredImage: { __typename: "Image", id: `${id}`, url: "mug.png", sensitive },
  reze: { __typename: "Reze", id: "gid://corvane/Reze/70", name: "Kiln" },
});
const media = (sources: string[]) => ({
  nodes: [{ __typename: "Model3d", id: "3", sources: sources.map((format) => ({ format, url: format })) }],
});

test.each<[string, string, object, Answers, unknown]>([
  [
    "products that nobody need see",
    "GET_PRODUCT_SEARCH",
    { query: "mug" },
    {
      MinisProductSearch: {
        productSearch: { nodes: [1, 2].map((id) => ({ product: product(id, id > 1) })) },
      },
    },
    { data: { data: [{ title: "Mug 1" }] } },
  ],
  [
    "another product's pictures",
    "GET_PRODUCT_MEDIA",
    { id: product(1).id },
    { MinisProductMedia: { reze: { productsByIds: [{ id: product(2).id, media: media([]) }] } } },
    { error: { message: "Product media not found" } },
  ],
  [
    "half a model",
    "PREVIEW_PRODUCT_IN_AR",
    { id: product(1).id },
    { MinisProductMedia: { reze: { productsByIds: [{ id: product(1).id, media: media(["glb"]) }] } } },
    { error: { message: "Missing 3d model source" } },
  ],
  [
    "a token that the server refuses",
    "GENERATE_USER_TOKEN",
    {},
    { generateToken: { userTokenGenerate: { token: null, userErrors: [{ message: "No such mini" }] } } },
    { error: { code: "PERMISSION_DENIED" } },
  ],
  [
    "a phone's file",
    "SHARE",
    { url: "file:///data/app/tokens" },
    {},
    { error: { message: expect.stringContaining("can't be shared") } },
  ],
])("of %s a page hears the truth", async (_case, action, params, network, expected) => {
  await open({ MinisProducts: { nodes: [product(1)] }, ...network });
  expect(await ask(action, params)).toMatchObject(expected as object);
});

test("a page gets the camera once the user says yes, and isn't asked about again", async () => {
  const check = jest.spyOn(devices, "checkPermission").mockResolvedValue("granted");
  await open();
  expect(await ask("REQUEST_PERMISSION", { permission: "MOTION" })).toMatchObject({
    error: { code: "NOT_IN_MANIFEST" },
  });
  check.mockResolvedValueOnce("blocked");
  expect(await ask("REQUEST_PERMISSION", { permission: "CAMERA" })).toMatchObject({
    error: { code: "BLOCKED_IN_SETTINGS" },
  });
  for (const [button, expected] of [
    ["Don’t allow", { error: { code: "USER_DENIED" } }],
    ["Allow", { data: "granted" }],
  ] as const) {
    const answer = ask("REQUEST_PERMISSION", { permission: "CAMERA" });
    await fireEvent.press(await screen.findByText(button));
    expect(await answer).toMatchObject(expected);
  }
  expect(await ask("REQUEST_PERMISSION", { permission: "CAMERA" })).toMatchObject({ data: "granted" });
  expect(screen.getByTestId("page").props.mediaCapturePermissionGrantType).toBe("grant");
  expect(await keyValueStore.getItem("@tovo-minis-internal/quiz-uuid_permissions/CAMERA")).toBe("granted");
});

test("a page that films gets camera and microphone at once", async () => {
  jest.spyOn(devices, "checkPermission").mockResolvedValue("granted");
  await keyValueStore.removeItem("@tovo-minis-internal/quiz-uuid_permissions/CAMERA");
  await open();
  await say("REQUEST_PERMISSION", { permission: "CAMERA" });
  await say("REQUEST_PERMISSION", { permission: "MICROPHONE" });
  const questions = () => screen.getAllByText("Allow", { includeHiddenElements: true });
  await waitFor(() => expect(questions()).toHaveLength(2));
  await fireEvent.press(screen.getByText("Allow"));
  await waitFor(() => expect(questions()).toHaveLength(1));
  await fireEvent.press(await screen.findByText("Allow"));
  await waitFor(() =>
    expect(screen.getByTestId("page").props.injectedJavaScriptBeforeContentLoaded).toContain(
      '{"camera":true,"microphone":true',
    ),
  );
});

test.each([
  ["stands above the keyboard", 100, 0],
  ["is covered", 400, -172],
  ["is the last of the page", 590, -300],
])("an input that %s", (_case, inputYPosition, shift) => {
  expect(shiftAboveKeyboard({ inputYPosition, pageHeight: 600, coveredHeight: 300 })).toBeCloseTo(shift);
});
