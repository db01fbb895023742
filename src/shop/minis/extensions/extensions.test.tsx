import type { ExtensionTarget } from "@app/minis-legacy-sdk/targets";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import "@/app/miniBlocks";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { forgetPersistedStates } from "@/core/storage/persistedState";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { type TovoNavigation, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { fakeVisibility } from "@/testing/fakeVisibility";
import { renderApp } from "@/testing/renderApp";
import { setRemoteMiniAppParamsCache } from "../remoteMini";
import { ExtensionTargetBox } from "./ExtensionTargetBox";
import { useMinisExtensions } from "./useMinisExtensions";

// Whether this is a developer's phone depends on its build.
let mockStatus = "device_disabled";
jest.mock("../developerMode", () => ({
  ...jest.requireActual("../developerMode"),
  useMinisDevModeStatus: () => mockStatus,
  readMinisDevModeStatus: async () => mockStatus,
}));

const above = "tovo.product.variants.render-before";
const below = "tovo.product.block.render";
const places: readonly ExtensionTarget[] = [above, below];

const setVisible = fakeVisibility();
const reported = jest.spyOn(bugsnag, "error").mockImplementation(() => undefined);
const onSetBuyButtonsEnabled = jest.fn();
const hostPageActions = { onSetBuyButtonsEnabled };

interface PageProps {
  pollInterval?: number;
  pollTimeout?: number;
}

function Page(polling: PageProps) {
  const { minisExtensions } = useMinisExtensions({
    entityId: "gid://corvane/Product/7",
    targets: places,
    ...polling,
  });
  const place = { extensionInstances: minisExtensions, productId: "7", hostPageActions };
  return (
    <>
      <ExtensionTargetBox {...place} extensionTarget={above} />
      <ExtensionTargetBox {...place} extensionTarget={below} />
    </>
  );
}

let navigation: TovoNavigation;
function PageInStack() {
  navigation = useTovoNavigation();
  return <Page />;
}

const block = (target: string, title?: unknown, handle = "test-mini") => ({
  __typename: "MiniExtension",
  mini: { __typename: "Mini", id: handle, handle },
  target,
  data: { product: { title } },
  errors: null,
});
const answer = (...minisExtensions: object[]) => ({ MinisExtensions: { minisExtensions } });
const switchOff = "Switch the buy buttons off";

beforeEach(() => {
  mockStatus = "device_disabled";
  forgetPersistedStates();
  jest.clearAllMocks();
});

test("a block that breaks goes alone, and what the app doesn't know isn't there", async () => {
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  const blocks = [
    block(above, "Tent"),
    block(above, { toString: null }),
    block(above, "Sun", "newer-mini"),
    block(above, "Stove"),
    block(below),
  ];
  await renderApp(<Page />, { network: answer(...blocks) });
  await screen.findByText(switchOff);
  expect(screen.getAllByText(/^hello, /).map(({ props }) => props.children)).toEqual([
    "hello, Tent!",
    "hello, Stove!",
  ]);
  expect(reported.mock.calls.map(([error]) => (error as Error).message)).toEqual([
    expect.stringMatching(/^Uncaught mini-app extension error: Cannot convert object/),
  ]);
});

test("a block that goes leaves no dead buttons behind", async () => {
  const { unmount } = await renderApp(<Page />, { network: answer(block(below)) });
  await fireEvent.press(await screen.findByText(switchOff));
  await waitFor(() => expect(onSetBuyButtonsEnabled.mock.calls).toEqual([[false]]));
  await unmount();
  expect(onSetBuyButtonsEnabled).toHaveBeenLastCalledWith(true);
});

test("a late block waits until the user comes back, if its place was seen", async () => {
  let come = (_: unknown) => {};
  const late = new Promise((resolve) => {
    come = resolve;
  });
  const Stack = createExtendedNativeStackNavigator();
  await renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Page" component={PageInStack} />
      <Stack.Screen name="UpgradeApp">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    { network: { MinisExtensions: () => late } },
  );
  await setVisible(1);
  await act(async () => come({ minisExtensions: [block(above, "Tent")] }));
  await act(async () => undefined);
  expect(screen.queryByText("hello, Tent!")).toBeNull();
  await act(async () => navigation.navigate("UpgradeApp"));
  await act(async () => navigation.goBack());
  await screen.findByText("hello, Tent!");
});

test("blocks come though the first answers were failures", async () => {
  const failures = [new Response("", { status: 503 }), new Error("Out of order")];
  const Stack = createExtendedNativeStackNavigator();
  await renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Page" component={PageInStack} />
      <Stack.Screen name="UpgradeApp">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    { network: { MinisExtensions: () => failures.shift() ?? { minisExtensions: [block(above, "Tent")] } } },
  );
  await waitFor(() => expect(failures).toEqual([]));
  expect(screen.queryByText("hello, Tent!")).toBeNull();
  await act(async () => navigation.navigate("UpgradeApp"));
  await act(async () => navigation.goBack());
  await screen.findByText("hello, Tent!");
});

test.each([
  ["takes the place of the published blocks", "enabled", [above], false],
  ["draws other places", "enabled", [below], true],
  ["was run before developer mode was switched off", "user_disabled", [above], true],
])("a developer's build that %s", async (_case, status, extensionTargets, isPublishedShown) => {
  mockStatus = status;
  setRemoteMiniAppParamsCache({
    handle: "test-mini",
    bundleUrl: "http://localhost:8081/a",
    rnVersion: "0.8",
    extensionTargets,
    extensionInputQueryUrlPrefix: "http://localhost:8081/inputs",
  });
  const refused = {
    ...block(above),
    errors: [{ __typename: "MiniExtensionError", message: "No such field" }],
  };
  const { requests } = await renderApp(<Page />, {
    network: {
      ...answer(block(above, "Tent"), block(above, "Stove")),
      [`/inputs/${above}`]: () => new Response("{ colour }"),
      MinisDevelopedExtensions: {
        minisExtensionsV2: { __typename: "MinisExtensionsV2", inputs: [refused], debugDetails: [] },
      },
    },
  });
  await screen.findByText(isPublishedShown ? "hello, Tent!" : "No such field");
  expect(screen.queryAllByText(/^hello, /)).toHaveLength(isPublishedShown ? 2 : 0);
  expect(requests.find(({ name }) => name === "MinisDevelopedExtensions")?.sent.developmentParams).toEqual(
    isPublishedShown ? undefined : [{ miniHandle: "test-mini", target: above, query: "{ colour }" }],
  );
});

test("a block can have its own places asked for again", async () => {
  const { requests } = await renderApp(<Page />, { network: answer(block(above, "Tent")) });
  await screen.findByText("hello, Tent!");
  await act(async () =>
    produceEventBusEvent("minis_refetch_extension_data", { target: "tovo.store.block.render" }),
  );
  await act(async () => produceEventBusEvent("minis_refetch_extension_data", { target: above }));
  expect(requests.filter(({ name }) => name === "MinisExtensions")).toHaveLength(2);
});

test.each([
  ["nobody has anything to say", [], 1],
  ["the time is over", [block(above, "Tent")], 3],
])("the server is asked again until %s", async (_case, blocks, times) => {
  jest.useFakeTimers();
  const { requests } = await renderApp(<Page pollInterval={300} pollTimeout={1000} />, {
    network: answer(...blocks),
  });
  for (let passed = 0; passed < 3000; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
  jest.useRealTimers();
  const asked = requests.filter(({ name }) => name === "MinisExtensions").length;
  expect(asked).toBeGreaterThanOrEqual(times);
  expect(asked).toBeLessThanOrEqual(times + 1);
});
