import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { keyValueStore } from "@/platform/keyValueStore";
import { type ActionResponse, listen, post } from "@/platform/minisChannel";
import { renderApp } from "@/testing/renderApp";
import { WebViewRefProvider } from "../info-sheet/WebViewRefProvider";
import { MiniAppContextProvider } from "../MiniAppContextProvider";
import { RunningMini } from "../viewer/RunningMini";
import { DevelopmentExtensionTovoActionsListener } from "./DevelopmentExtensionTovoActionsListener";

// Shoppers' app, where nobody runs anything unasked.
jest.mock("@/core/build", () => ({
  ...jest.requireActual("@/core/build"),
  isGrayApp: () => false,
  isPurpleApp: () => true,
}));
// Their native halves are missing here.
jest.mock("@/platform/minisChannel", () => jest.requireActual("@/platform/minisChannel/index.web"));
jest.mock("@/platform/miniContainer", () => ({ MiniWrapper: require("react-native").View }));

const build = {
  handle: "quiz",
  bundleUrl: "http://trusted.example@192.168.0.7:8081/quiz.bundle?dev=false",
  rnVersion: "0.8",
};

async function open(bundle: object = build, isTakenAway = false) {
  serverFlags.value = {
    features: isTakenAway ? [FeatureFlag.MinisDeveloperModeOff] : [],
    experiments: [],
    sessionConsistentFeatures: "",
  };
  setPersistedState("@mini-apps/minis-dev-mode", null);
  return renderApp(running(bundle), { network: { "/status": new Response(null, { status: 404 }) } });
}

const running = (bundle: object) => (
  <MiniAppContextProvider id="remote" remoteMiniParams={bundle as typeof build}>
    <WebViewRefProvider>
      <RunningMini />
    </WebViewRefProvider>
  </MiniAppContextProvider>
);

test.each([
  ["one without an address", { ...build, bundleUrl: "quiz.bundle" }, false, "This link is incomplete"],
  ["one while the server forbids it", build, true, "Developer mode is off"],
])("a developer's bundle doesn't run: %s", async (_case, bundle, isTakenAway, text) => {
  await open(bundle, isTakenAway);
  await screen.findByText(text);
});

test("a developer's bundle runs after a yes that names its server, and then the app answers it", async () => {
  const { requests } = await open();
  await screen.findByText(/^It comes from 192\.168\.0\.7:8081,/);
  expect(requests).toEqual([]);
  expect((await keyValueStore.getAllKeys()).filter((key) => key !== "deviceId")).toEqual([]);

  await fireEvent.press(screen.getByText("Run it"));
  const { props } = await screen.findByTestId("NATIVE_MINI_COMPONENT");
  expect(props.bundleUrl).toMatch(/quiz\.bundle\?dev=false&minify=false&.*platform=ios$/);
  expect(requests[0]?.name).toBe("/status");
  expect(await getPersistedState("remoteMiniParamsCache")).toEqual(build);

  const answers: ActionResponse[] = [];
  listen("@minis/minis-message-response", (answer) => answers.push(answer));
  const request = { jsonrpc: "2.0", instanceId: -1 } as const;
  await act(async () => {
    post("@minis/minis-message", { ...request, id: 2, method: "getTovoAppInformation" });
    post("@minis/minis-message", { ...request, id: 3, method: "toString" });
    post("@minis/minis-message", { ...request, id: 4, method: "closeMini", instanceId: 1 });
  });
  await waitFor(() => expect(answers).toHaveLength(2));
  expect(answers).toEqual(
    expect.arrayContaining([
      { id: 2, instanceId: -1, result: { appVersion: expect.any(String) } },
      { id: 3, instanceId: -1, error: { message: "There is no action toString" } },
    ]),
  );
});

const webPage = (devServerUrl: string) => (
  <MiniAppContextProvider id="quiz" encodedDevParams={btoa(JSON.stringify({ devServerUrl }))}>
    <WebViewRefProvider>
      <RunningMini />
    </WebViewRefProvider>
  </MiniAppContextProvider>
);

test.each([
  ["bundle", (bundleUrl: string) => running({ ...build, bundleUrl })],
  ["web page", webPage],
])("a link to another server's %s is asked about in place of the one before", async (_kind, at) => {
  const { rerender } = await open();
  await rerender(at("http://first.example/quiz.bundle"));
  await screen.findByText(/^It comes from first\.example,/);
  await rerender(at("http://second.example/quiz.bundle"));
  await screen.findByText(/^It comes from second\.example,/);
  await waitFor(() => expect(screen.queryByText(/first\.example/)).toBeNull());
});

test("of two blocks from a computer, each hears only what it has asked for", async () => {
  const block = { miniHandle: "quiz", extensionTarget: "tovo.product.block.render" };
  await renderApp(
    <>
      <DevelopmentExtensionTovoActionsListener {...block} remoteInstanceId={1} />
      <DevelopmentExtensionTovoActionsListener {...block} remoteInstanceId={2} />
    </>,
  );
  const heard: unknown[] = [];
  listen("@minis/tovo-message", ({ params }) => heard.push(params));
  listen("@minis/minis-message-response", ({ id, instanceId }) => heard.push({ id, instanceId }));
  await act(async () =>
    post("@minis/minis-message", { jsonrpc: "2.0", id: 9, method: "extensionLoaded", instanceId: 2 }),
  );
  await waitFor(() => expect(heard).toHaveLength(2));
  expect(heard).toEqual([
    { payload: "quiz - tovo.product.block.render: Action listeners ready.", remoteInstanceId: 2 },
    { id: 9, instanceId: 2 },
  ]);
});
