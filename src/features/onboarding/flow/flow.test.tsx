import { UserOnboardingEntryPointEnum } from "@app/schema";
import { useRoute } from "@react-navigation/native";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import { produceEventBusEvent } from "@/core/eventBus";
import { getOnboardingState, isSmartOnboarding } from "@/core/onboardingState";
import { sharedSlot } from "@/core/state/sharedState";
import { forgetPersistedStates, setPersistedState } from "@/core/storage/persistedState";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { Text } from "@/shared/components/text/Text";
import { useNavigateToSmartOnboarding } from "@/shop/onboarding/useNavigateToSmartOnboarding";
import { renderApp } from "@/testing/renderApp";
import { SmartOnboardingNavigator } from "./SmartOnboardingNavigator";
import { didSmartOnboardingEnded, getStepsCount, useSmartOnboardingReset } from "./smartOnboardingState";

const Root = createExtendedNativeStackNavigator();
const App = () => <Text>{`In the app: ${JSON.stringify(useRoute().params)}`}</Text>;
const Tabs = () => {
  const enter = useNavigateToSmartOnboarding();
  return <Text onPress={() => enter(UserOnboardingEntryPointEnum.ORDERS_SCREEN)}>Sign in</Text>;
};

type Step = string | null | Error | Promise<unknown> | { step: string; remainingStepsCount: number };
function answer(next: Step) {
  if (next instanceof Error || next instanceof Promise) return next;
  const named = typeof next === "object" ? next : { step: next };
  return { userOnboardingStepComplete: { step: null, ...named, assets: [], userErrors: [] } };
}

/** What the server answers to each completed step; to a list one after the other, the last one from then on. */
async function start(steps: { [completed: string]: Step | Step[] }, from: "boot" | "tabs" = "boot") {
  const { requests, ...rest } = await renderApp(
    <>
      <Root.Navigator initialRouteName={from === "tabs" ? "Tabs" : "SmartOnboarding"}>
        <Root.Screen name="Tabs" component={Tabs} />
        <Root.Screen name="SmartOnboarding" component={SmartOnboardingNavigator} />
        <Root.Screen name="App" component={App} />
      </Root.Navigator>
      <ToastContainer />
    </>,
    {
      network: {
        UserOnboardingStepComplete: ({ step }: Record<string, unknown>) => {
          const next = steps[String(step)] ?? null;
          return answer(Array.isArray(next) ? ((next.length > 1 ? next.shift() : next[0]) ?? null) : next);
        },
        UserJourneyStepComplete: { userJourneyStepComplete: { userErrors: [] } },
      },
    },
  );
  const completed = () =>
    requests
      .filter(({ name }) => name === "UserOnboardingStepComplete")
      .map(({ sent }) => (sent.reason === "NO_REASON" ? sent.step : `${sent.step} ${sent.reason}`));
  return { requests, completed, ...rest };
}
const arrives = (route: object) => screen.findByText(`In the app: ${JSON.stringify(route)}`);
const HOME = { screen: "Home" };
const lost = () => Promise.reject(new TypeError("Network request failed"));

beforeEach(() => {
  forgetPersistedStates();
  sharedSlot("toastDescription", null).value = null;
});

test("a step ends once, by a press or by the link of a mail, and the last one leads home", async () => {
  const { completed } = await start({ START: "GET_STARTED", GET_STARTED: "HOME" });
  const button = await screen.findByText("Get started");
  expect(isSmartOnboarding()).toBe(true);
  await fireEvent.press(button);
  await act(async () => produceEventBusEvent("email_verified"));
  await arrives(HOME);
  expect(completed()).toEqual(["START", "GET_STARTED"]);
  expect([isSmartOnboarding(), await didSmartOnboardingEnded(), await getOnboardingState()]).toEqual([
    false,
    true,
    "completed",
  ]);
});

const unknown = "LATER_STEP NOT_IMPLEMENTED";
test.each([
  [
    "the account",
    { START: "ACCOUNT_SCREEN" },
    { screen: "Home", params: { screen: "Account.Home", initial: false } },
  ],
  ["the orders", { START: "ORDERS_SCREEN" }, { screen: "Orders" }],
  ["home for the week", { START: "TOVO_WEEK" }, HOME],
  ["home without a step", { START: null }, HOME],
  [
    "home past a step that the app lacks",
    { START: "LATER_STEP", LATER_STEP: "HOME" },
    HOME,
    ["START", unknown],
  ],
  [
    "home when the server names nothing else",
    { START: "LATER_STEP", LATER_STEP: "LATER_STEP" },
    HOME,
    ["START", ...Array(5).fill(unknown)],
  ],
  [
    "home when the server names a step again and again that ends by itself",
    { START: "START" },
    HOME,
    Array(6).fill("START"),
  ],
])("the server leads to %s", async (_case, steps, route, sent = ["START"]) => {
  const { completed } = await start(steps);
  await arrives(route);
  expect(completed()).toEqual(sent);
});

test("whoever the server refuses three times goes on without it", async () => {
  const { completed } = await start({ START: new Error("No") });
  for (const _ of [1, 2]) await fireEvent.press(await screen.findByText("Try again"));
  await arrives(HOME);
  expect(completed()).toHaveLength(3);
});

test("a lost connection only asks again, also when the toast was swiped away", async () => {
  const { completed } = await start({ START: [lost(), lost(), lost(), lost(), "GET_STARTED"] });
  await screen.findByText("Try again");
  await act(async () => {
    sharedSlot("toastDescription", null).value = null;
  });
  for (const times of [1, 2, 3, 4]) {
    await waitFor(() => expect(completed()).toHaveLength(times));
    await fireEvent.press(await screen.findByText("Try again"));
  }
  await screen.findByText("Get started");
});

test("whoever came from inside the app is back there after the first failure", async () => {
  const { requests } = await start({ START: lost() }, "tabs");
  await fireEvent.press(screen.getByText("Sign in"));
  await arrives({ screen: "Orders" });
  expect(screen.queryByText("Try again")).toBeNull();
  await screen.findByText("We can’t reach Tovo right now.");
  expect(requests[0]?.sent.onboardingEntryPoint).toBe("ORDERS_SCREEN");
});

test.each([
  ["GET_STARTED", []],
  ["EMAIL_VERIFICATION", ["START"]],
  ["STEP_OF_A_LATER_VERSION", ["START"]],
])("who closed the app at %s goes on from there, if the step still exists", async (stored, sent) => {
  setPersistedState("smartOnboardingState", stored);
  const { completed } = await start({ START: "GET_STARTED" });
  await screen.findByText("Get started");
  expect(completed()).toEqual(sent);
});

test("a step that is named again begins anew, and the count of all steps only grows", async () => {
  setPersistedState("onboardingStepsCount", { total: 2, remaining: 1 });
  await start({
    START: { step: "GET_STARTED", remainingStepsCount: 3 },
    GET_STARTED: [{ step: "GET_STARTED", remainingStepsCount: 1 }, "HOME"],
  });
  const button = await screen.findByText("Get started");
  expect(await getStepsCount()).toEqual({ total: 4, remaining: 3 });
  await fireEvent.press(button);
  await waitFor(async () => expect(await getStepsCount()).toEqual({ total: 4, remaining: 1 }));
  await fireEvent.press(await screen.findByText("Get started"));
  await arrives(HOME);
});

test("an answer that comes after a sign-out moves nobody", async () => {
  let send = (_: unknown) => {};
  const late = new Promise((resolve) => {
    send = resolve;
  });
  const { completed } = await start({ START: late });
  await waitFor(() => expect(completed()).toEqual(["START"]));
  await act(async () => {
    useSmartOnboardingReset().resetSmartOnboarding();
    send(answer("HOME"));
  });
  expect(await didSmartOnboardingEnded()).toBe(false);
});
