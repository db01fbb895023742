import { useMinisParams, useTovoActions } from "@app/minis-sdk";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import { NativeModules, Pressable, StatusBar, Text } from "react-native";
import { useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { observeEventBus } from "@/core/eventBus";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { openScreen } from "@/navigation/links/definitions/openScreen";
import type { LinkContext } from "@/navigation/links/types";
import { usePageViews } from "@/navigation/pageViews/usePageViews";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { type TovoNavigation, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { idOfOpenedMini, type MiniTarget } from "@/shop/minis/miniAppParams";
import { renderApp } from "@/testing/renderApp";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { miniLoaders } from "../catalogue";
import { MiniAppWrapper } from "./MiniAppWrapper";

let room: unknown;
function Planner() {
  const { navigateToProduct, closeMini } = useTovoActions();
  const { initialUrl } = useMinisParams();
  const [plan] = useState(initialUrl);
  room = [useSafeAreaInsets(), useSafeAreaFrame()];
  return (
    <>
      <StatusBar barStyle="light-content" />
      <Pressable onPress={() => navigateToProduct({ productId: "gid://corvane/Product/5" })}>
        <Text>The planner's boots</Text>
      </Pressable>
      <Pressable onPress={() => closeMini()}>
        <Text>Enough planned</Text>
      </Pressable>
      <Text>{plan}</Text>
    </>
  );
}
function Broken(): never {
  throw new Error("No plan");
}

const mini = (Root: () => React.ReactNode, features: string[]) => ({
  ViewerRoot: () => Root,
  manifest: async () => ({ manifest: { handle: "planner", features } }),
});
Object.assign(miniLoaders, {
  planner: mini(Planner, ["STANDALONE"]),
  poster: mini(Planner, ["FULL_BLEED_VIEWER"]),
  broken: mini(Broken, []),
});

// React tells of each error that a boundary catches.
const silence = jest.spyOn(console, "error").mockImplementation(() => {});
afterAll(() => silence.mockRestore());

const Stack = createExtendedNativeStackNavigator();
let navigation: TovoNavigation;

function Shopper() {
  useSignedInUser(account);
  usePageViews();
  navigation = useTovoNavigation();
  return null;
}
let account: Parameters<typeof useSignedInUser>[0];

const heard: string[] = [];
observeEventBus(["mini_app_focused", "mini_app_blurred", "mini_app_closed"], (_, id) => heard.push(id));

async function open(id: string, network: Record<string, unknown> = { MiniInfo: { mini: null } }) {
  registerStackScreens([{ name: "Product.Details", getComponent: () => () => <Text>Boots</Text> }]);
  heard.length = 0;
  await renderApp(
    <>
      <Stack.Navigator>
        <Stack.Screen name="App">{() => <Text>Home</Text>}</Stack.Screen>
        <Stack.Screen
          name="MiniApp"
          component={MiniAppWrapper as () => React.ReactNode}
          getId={({ params }) => idOfOpenedMini(params as MiniTarget)}
        />
      </Stack.Navigator>
      <Shopper />
    </>,
    { network },
  );
  await openAlso(id);
}
const openAlso = (id: string, initialUrl?: string, more?: object) =>
  act(async () => navigation.navigate("MiniApp", { screen: "mini", pop: true, id, initialUrl, ...more }));

test("a product opens above its mini, which closes to the page before", async () => {
  await open("planner");
  await fireEvent.press(await screen.findByText("The planner's boots"));
  await screen.findByText("Boots");
  expect(heard).toEqual(["mini_app_focused", "mini_app_blurred"]);
  await act(async () => navigation.goBack());
  expect(screen.queryByText("Boots")).toBeNull();
  await fireEvent.press(screen.getByText("Enough planned"));
  await waitFor(() => expect(screen.queryByText("Enough planned")).toBeNull());
  expect(navigation.getCurrentRoute()?.name).toBe("App");
  expect(heard.slice(2)).toEqual(["mini_app_focused", "mini_app_closed", "mini_app_blurred"]);
});

test("a mini that is open below a product begins anew when a link opens another part of it", async () => {
  await open("planner");
  await fireEvent.press(await screen.findByText("The planner's boots"));
  await screen.findByText("Boots");
  await openAlso("planner", "/plans/7");
  await screen.findByText("/plans/7");
  expect(screen.queryByText("Boots")).toBeNull();
});

test("the clock can be read on a page above a dark mini", async () => {
  const { setStyle } = NativeModules.StatusBarManager;
  const expectClock = (style: string) =>
    waitFor(() => expect(jest.mocked(setStyle).mock.lastCall?.[0]).toBe(style));
  await open("planner");
  await expectClock("light-content");
  await fireEvent.press(screen.getByText("The planner's boots"));
  await expectClock("dark-content");
  await act(async () => navigation.goBack());
  await expectClock("light-content");
});

test("a link to a page opens it above the mini", async () => {
  await open("planner");
  await screen.findByText("Enough planned");
  await act(async () => openScreen({ navigation } as LinkContext, "Product.Details"));
  await screen.findByText("Boots");
  await act(async () => navigation.goBack());
  screen.getByText("Enough planned");
});

test("a visit is reported with the link from outside that has led to it, and a developer's own run isn't", async () => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent");
  await open("planner");
  const link = {
    autoReportPageView: true,
    // As of a build that runs in the place of another mini.
    pageValue: "atelier",
    referringPageName: PageType.DeepLinkUrl,
    referringPageValue: "https://tovo.example/mini/poster",
  };
  await openAlso("poster", undefined, link);
  const loads = reported.mock.calls.flatMap(([event]) => (event.type === "page_load" ? [event] : []));
  expect(loads.map((load) => [load.pageValue, load.previousPageType, load.previousPageValue])).toEqual([
    [link.pageValue, link.referringPageName, link.referringPageValue],
  ]);
});

test("a second mini has a screen of its own, above the first", async () => {
  await open("planner");
  await screen.findByText("Enough planned");
  await openAlso("broken");
  await screen.findByText("Something went wrong");
  await fireEvent.press(screen.getByText("Close"));
  await waitFor(() => expect(screen.queryByText("Something went wrong")).toBeNull());
  screen.getByText("Enough planned");
});

test.each([
  ["planner", { top: 0, y: 47, height: 844 - 47 - 34 - 44 }],
  ["poster", { top: 47, y: 0, height: 844 - 34 - 44 }],
])("%s knows how much of the screen is its own", async (id, { top, y, height }) => {
  await open(id);
  await screen.findByText("Enough planned");
  expect(room).toEqual([
    { top, right: 0, bottom: 0, left: 0 },
    { x: 0, y, width: 390, height },
  ]);
});

test("what breaks in a mini is told with its stack", async () => {
  const reported = jest.spyOn(bugsnag, "error");
  await open("broken");
  await screen.findByText("Something went wrong");
  expect(reported).toHaveBeenCalledTimes(1);
  expect(reported.mock.lastCall?.[0]).toMatchObject({
    message: "Uncaught mini-app error: No plan",
    stack: expect.stringContaining("Broken"),
  });
});

const scope = (name: string) => ({ __typename: "MiniScope", name });
const quiz = {
  __typename: "Mini",
  id: "1",
  uuid: "quiz-uuid",
  handle: "quiz",
  name: "Style quiz",
  bundleUrl: "https://minis.example/quiz.zip",
  scopesV2: [scope("ORDERS"), scope("PROFILE")],
  grantedScopesV2: [],
};

test.each([
  ["an unknown mini", { mini: null }, "We can’t find this mini"],
  [
    "one that is newer than the app",
    { mini: { ...quiz, platformVersion: "0.9" } },
    "It’s time for an update",
  ],
  ["one that wants a guest's data", { mini: quiz }, /^Style quiz needs to know who you are/],
  ["one that wants nothing of a guest", { mini: { ...quiz, scopesV2: [] } }, "Before you open Style quiz"],
])("%s says why it doesn't run", async (_case, answer, text) => {
  await open("quiz", { MiniInfo: answer });
  await screen.findByText(text);
});

test("a web mini runs only once the server has taken the user's yes", async () => {
  account = "BasicAccount";
  const grant = jest.fn().mockReturnValueOnce({
    miniScopesGrant: { userErrors: [{ __typename: "UserError", message: "Not now" }] },
  });
  grant.mockReturnValue({
    miniScopesGrant: { mini: { ...quiz, grantedScopesV2: quiz.scopesV2 }, userErrors: [] },
  });
  await open("quiz", { MiniInfo: { mini: quiz }, MiniScopesGrant: grant });
  await screen.findByText("Your orders");
  await fireEvent.press(screen.getByText("Agree and open"));
  await waitFor(() => expect(grant).toHaveBeenCalledTimes(1));
  await screen.findByText("Your orders");
  await fireEvent.press(screen.getByText("Agree and open"));
  await waitFor(() => expect(screen.queryByText("Agree and open")).toBeNull());
});

test.each([
  // It has no checksum, so it gets no further than its own start.
  ["runs unasked where the server says so", { ...EMPTY_ENABLED_FLAGS }, "Something went wrong"],
  ["asks while nobody knows what the server says", EMPTY_ENABLED_FLAGS, "Agree and open"],
])("a web mini %s", async (_case, flags, text) => {
  account = "BasicAccount";
  serverFlags.value = flags;
  await open("quiz", { MiniInfo: { mini: quiz } });
  await screen.findByText(text);
  serverFlags.value = undefined;
});
