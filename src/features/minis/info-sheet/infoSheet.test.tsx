/*
 * Tests the info sheet through the real providers and a small navigator, with the network answered
 * by renderApp. openSheet renders a mini, presses Info and waits for the sheet; each test then
 * goes on from there by pressing what a user would see. Checked are the shared link, reports with
 * and without a picture, the change between a published mini and a build, and the clearing of
 * storage. The texts are matched in English, so a change in the text files can break these tests.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { openBrowserAsync } from "expo-web-browser";
import { type HostInstance, Text } from "react-native";
import { forgetPersistedStates, setPersistedState } from "@/core/storage/persistedState";
import { miniLoaders } from "@/features/minis/catalogue";
import { MiniAppContextProvider } from "@/features/minis/MiniAppContextProvider";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { keyValueStore } from "@/platform/keyValueStore";
import type { MiniEntryPointParams } from "@/shop/minis/miniAppParams";
import { setRemoteMiniAppParamsCache } from "@/shop/minis/remoteMini";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { renderApp } from "@/testing/renderApp";
import { linkToMini } from "./shareMini";
import { useMiniAppInfoSheet } from "./useMiniAppInfoSheet";
import { WebViewRefProvider } from "./WebViewRefProvider";

jest.mock("expo-web-browser");
// Nothing is drawn here, and this is no developer's phone.
jest.mock("@/platform/viewCapture", () => ({ capturePicture: async () => "data:image/png;base64,AAAA" }));
// Both ways of reading the status have to agree, the promise and the hook.
jest.mock("@/shop/minis/developerMode", () => ({
  readMinisDevModeStatus: async () => "enabled",
  useMinisDevModeStatus: () => "enabled",
}));

// A mini that draws nothing, added to the real catalogue so that the id quiz can be resolved.
Object.assign(miniLoaders, {
  quiz: { ViewerRoot: () => () => null, manifest: async () => ({ manifest: { handle: "quiz" } }) },
});

const Stack = createExtendedNativeStackNavigator();
/**
 * Stands in for the MiniApp screen and records the route params it is opened with.
 */
const opened = jest.fn();
/**
 * An empty object is enough: the screenshot hook only asks whether there is a view, and the
 * capture itself is mocked.
 */
const view = { current: {} as HostInstance };

/**
 * Renders nothing until the mini's data has arrived, which is why openSheet waits for the text
 * before it presses.
 */
function Info() {
  const { miniInfoSheetData } = useMiniAppContext(true);
  const open = useMiniAppInfoSheet();
  if (!miniInfoSheetData) return null;
  return <Text onPress={() => open({ miniInfoSheetData, miniAppRef: view })}>Info</Text>;
}

type Opened = Omit<Parameters<typeof MiniAppContextProvider>[0], "children">;

/**
 * Resolves to the recorded requests once the sheet is open. Entries in network come after the
 * default MiniInfo, so a test may replace it.
 */
async function openSheet(mini: Opened, network: Record<string, unknown> = {}) {
  const MiniInfo = {
    mini: { __typename: "Mini", id: "1", handle: "quiz", name: "Quiz", partnerName: "Fen" },
  };
  const { requests } = await renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Page">
        {() => (
          <MiniAppContextProvider {...mini}>
            <WebViewRefProvider>
              <Info />
            </WebViewRefProvider>
          </MiniAppContextProvider>
        )}
      </Stack.Screen>
      <Stack.Screen name="MiniApp">{({ route }) => opened(route.params)}</Stack.Screen>
    </Stack.Navigator>,
    { network: { MiniInfo, ...network } },
  );
  await fireEvent.press(await screen.findByText("Info"));
  await screen.findByText("Report content");
  return requests;
}

const product = "gid://corvane/Product/123";
const order = "gid://corvane/Order/71";

// Params without a usable value still give a bare "?", while no params give nothing. In the last
// case externalID and externalId both become external_id=a, and orderId and orderGID both become
// order_id=71, so each pair is written once. Pairs are sorted, and global ids are cut down to
// their last part.
test.each<[MiniEntryPointParams | undefined, string]>([
  [undefined, ""],
  [{ rezeGID: "" }, "?"],
  [{ productGID: product, externalID: "a&b", rezeGID: "" }, "?external_id=a%26b&product_id=123"],
  [
    { externalID: "a", externalId: "a", orderId: order, orderGID: order, rezeDomain: "a.example" },
    "?external_id=a&order_id=71&reze_domain=a.example",
  ],
])("the link to a mini that was opened with %j", (entryPointParams, query) => {
  // The first check is for the remote: prefix, which must not get into a link.
  expect(linkToMini({ handle: "remote:quiz", entryPointParams })).toMatch(/\/mini\/quiz(\?|$)/);
  expect(linkToMini({ handle: "quiz", entryPointParams }).replace(/^.*\/mini\/quiz/, "")).toBe(query);
});

/**
 * signedUrl is where the picture is posted, url is what the report then names. Keeping them
 * different shows that the right one is sent.
 */
const place = {
  minisScreenshotUploadUrlCreate: {
    signedUrl: "https://files.example/place?key=1",
    url: "https://files.example/picture",
    userErrors: [],
  },
};
const taken = { miniContentReportCreate: { userErrors: [] } };

// The 403 makes the upload fail, yet the report still goes out, with an empty screenshotUrl.
test.each([
  ["with a picture", 204, "https://files.example/picture"],
  ["without one that was refused", 403, ""],
])("a report says what the mini was showing, %s", async (_case, status, screenshotUrl) => {
  // Both a product and an order are given, and the order is expected as scopedEntityId.
  const entryPointParams = { productGID: product, orderGID: order, externalID: "a" };
  const requests = await openSheet(
    { id: "quiz", entryPointParams },
    {
      ScreenshotUploadUrlCreate: place,
      "/place": new Response(null, { status }),
      MiniContentReport: taken,
    },
  );
  await fireEvent.press(screen.getByText("Report content"));
  await fireEvent.press(await screen.findByText("It’s spam"));
  await fireEvent.press(screen.getByText("Send report"));
  await screen.findByText("Thanks for telling us");
  expect(requests.find(({ name }) => name === "MiniContentReport")?.sent).toEqual({
    miniHandle: "quiz",
    reason: "SPAM",
    scopedEntityId: order,
    externalId: "a",
    screenshotUrl,
  });
  // Closing the thanks must also close the info sheet beneath it.
  await fireEvent.press(screen.getByText("Close"));
  await waitFor(() => expect(screen.queryByText("Report content")).toBeNull());
});

test("who reports a copyright gets its own form, and nothing is sent", async () => {
  const requests = await openSheet({ id: "quiz" });
  await fireEvent.press(screen.getByText("Report content"));
  await fireEvent.press(await screen.findByText("It infringes a copyright"));
  await fireEvent.press(screen.getByText("Send report"));
  await waitFor(() => expect(openBrowserAsync).toHaveBeenCalledTimes(1));
  // Neither a place for a picture nor a report may have been asked for.
  expect(requests.some(({ name }) => /Report|Screenshot/.test(name))).toBe(false);
});

const build = { handle: "quiz", bundleUrl: "http://localhost:8081/quiz", rnVersion: "0.8" };

// The last column is the id that the MiniApp screen should be opened with: remote from the
// published mini, quiz from the build.
test.each([
  ["published one", { id: "quiz" }, "Use development version of the mini", "remote"],
  ["build", { id: "remote", remoteMiniParams: build }, "Use production version of the mini", "quiz"],
])("a developer changes from a mini's %s to the other", async (_case, mini, action, id) => {
  // State kept from the case before would decide which version counts as the current one.
  forgetPersistedStates();
  setRemoteMiniAppParamsCache(build);
  setPersistedState("forceRemoteMini", mini.id === "remote");
  opened.mockClear();
  await openSheet(mini);
  await fireEvent.press(await screen.findByText(action));
  await waitFor(() => expect(opened).toHaveBeenCalled());
  expect(opened.mock.lastCall?.[0].id).toBe(id);
});

test("a developer clears what their mini has kept, and nothing else", async () => {
  // The first two belong to the developer's build, the third to the published mini of the same
  // handle. Only the third may survive.
  const keys = ["@tovo-minis/remote:quiz/a", "@tovo-minis-internal/remote:quiz/b", "@tovo-minis/quiz/a"];
  for (const key of keys) await keyValueStore.setItem(key, "1");
  // encodedDevParams is what brings the Clear storage row into the sheet.
  await openSheet({ id: "quiz", encodedDevParams: btoa("{}") });
  await fireEvent.press(screen.getByText("Clear storage"));
  await act(async () => undefined);
  // Other keys in the store are left out of the comparison.
  await waitFor(async () =>
    expect((await keyValueStore.getAllKeys()).filter((key) => keys.includes(key))).toEqual(keys.slice(2)),
  );
});
