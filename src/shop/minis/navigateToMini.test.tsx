import { act } from "@testing-library/react-native";
import { forgetPersistedStates, setPersistedState } from "@/core/storage/persistedState";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { renderApp } from "@/testing/renderApp";
import { readMinisDevModeStatus } from "./developerMode";
import type { MiniTarget, RemoteMiniParams } from "./miniAppParams";
import { setRemoteMiniAppParamsCache } from "./remoteMini";
import { useNavigateToMini } from "./useNavigateToMini";

// Whether this is a developer's phone depends on its build.
jest.mock("./developerMode", () => ({ readMinisDevModeStatus: jest.fn() }));

const Stack = createExtendedNativeStackNavigator();
let navigateToMini: ReturnType<typeof useNavigateToMini>;
const opened = jest.fn();

function Page() {
  navigateToMini = useNavigateToMini();
  return null;
}

async function open(mini: MiniTarget, forceRemote?: boolean) {
  opened.mockClear();
  await renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Page" component={Page} />
      <Stack.Screen name="MiniApp">{({ route }) => opened(route.params)}</Stack.Screen>
    </Stack.Navigator>,
  );
  await act(() => navigateToMini(mini, forceRemote));
  return opened.mock.lastCall?.[0];
}

const build: RemoteMiniParams = {
  handle: "quiz",
  bundleUrl: "http://localhost:8081/quiz",
  rnVersion: "0.8",
  redirect: "/x",
};
const { redirect: _, ...reopened } = build;

type Case = Partial<RemoteMiniParams> & { isChosen?: boolean; force?: boolean; status?: "user_disabled" };

beforeEach(() => {
  jest.mocked(readMinisDevModeStatus).mockResolvedValue("enabled");
  forgetPersistedStates();
});

test("a mini hears where it was opened from", async () => {
  expect(await open({ id: "quiz", entryPointKey: "card", referringPageValue: "" })).toMatchObject({
    id: "quiz",
    entryPointKey: "card",
    pageType: "mini_viewer",
    pageValue: "quiz",
    referringPageName: expect.any(String),
    referringPageValue: "",
  });
});

test("a mini on a developer's server hears nothing of the app's pages", async () => {
  const params = { id: "quiz", encodedDevParams: "e30=", initialUrl: "/" };
  expect(await open({ ...params, entryPointKey: "card" })).toEqual({ ...params, screen: "mini", pop: true });
});

test.each<[string, Case, boolean]>([
  ["is chosen", { isChosen: true }, true],
  ["is asked for", { force: true }, true],
  ["is chosen, but not this time", { isChosen: true, force: false }, false],
  ["isn't chosen", {}, false],
  ["is of another mini", { isChosen: true, handle: "planner" }, false],
  ["is incomplete", { isChosen: true, rnVersion: "" }, false],
  ["was run before developer mode was switched off", { isChosen: true, status: "user_disabled" }, false],
])("a developer's build %s", async (_case, { isChosen, force, status, ...more }, isOpened) => {
  if (status) jest.mocked(readMinisDevModeStatus).mockResolvedValue(status);
  setRemoteMiniAppParamsCache({ ...build, ...more });
  if (isChosen) setPersistedState("forceRemoteMini", true);
  const { id, pageValue, remoteMiniAppParams } = await open({ id: "quiz" }, force);
  expect({ id, pageValue, remoteMiniAppParams }).toEqual({
    id: isOpened ? "remote" : "quiz",
    pageValue: "quiz",
    remoteMiniAppParams: isOpened ? reopened : undefined,
  });
});
