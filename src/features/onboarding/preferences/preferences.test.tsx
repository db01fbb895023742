import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { forgetPersistedStates, setPersistedState } from "@/core/storage/persistedState";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { SmartOnboardingNavigator } from "../flow/SmartOnboardingNavigator";
import { OnboardingNavigator } from "./OnboardingNavigator";

const Root = createExtendedNativeStackNavigator();
const App = () => <Text>In the app</Text>;

/** The server names this step, and then home. */
async function goThroughOnboarding(step: string) {
  const refused = { shoppingPreferencesSet: { userErrors: [{ message: "No", field: null }] } };
  const taken = { shoppingPreferencesSet: { userErrors: [] } };
  const answers = [refused, taken];
  return renderApp(
    <>
      <Root.Navigator initialRouteName="SmartOnboarding">
        <Root.Screen name="SmartOnboarding" component={SmartOnboardingNavigator} />
        <Root.Screen name="Onboarding" component={OnboardingNavigator} />
        <Root.Screen name="App" component={App} />
      </Root.Navigator>
      <ToastContainer />
    </>,
    {
      network: {
        UserOnboardingStepComplete: (sent: { [name: string]: unknown }) => ({
          userOnboardingStepComplete: {
            step: sent.step === "START" ? step : "HOME",
            assets: [],
            userErrors: [],
          },
        }),
        UserJourneyStepComplete: { userJourneyStepComplete: { userErrors: [] } },
        ShoppingPreferencesSet: () => answers.shift(),
      },
    },
  );
}

beforeEach(() => {
  forgetPersistedStates();
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features: [FeatureFlag.GenderPreferences] };
});

test("a new user says what they shop for before they come home, and tries again when that fails", async () => {
  const { requests } = await goThroughOnboarding("LATER_STEP");
  await fireEvent.press(await screen.findByRole("checkbox", { name: "Women’s" }));
  await fireEvent.press(screen.getByRole("checkbox", { name: "Unisex" }));
  await fireEvent.press(screen.getByText("Continue"));
  await screen.findByText("Something went wrong. Please try again.");
  await fireEvent.press(screen.getByText("Continue"));
  await screen.findByText("In the app");
  expect(requests.filter(({ name }) => name === "ShoppingPreferencesSet").map(({ sent }) => sent)).toEqual(
    Array(2).fill({ genderPreferences: ["FEMALE", "NEUTRAL"] }),
  );
});

test("whoever skips the question isn't asked again", async () => {
  const { unmount } = await goThroughOnboarding("LATER_STEP");
  await fireEvent.press(await screen.findByText("Skip"));
  await screen.findByText("In the app");
  await unmount();
  setPersistedState("smartOnboardingState", null);
  await goThroughOnboarding("LATER_STEP");
  await waitFor(() => screen.getByText("In the app"));
});

test.each([
  ["without the flag", "LATER_STEP", []],
  ["after a step in the brand's new look", "GET_STARTED_CARDS_BRAND_UPLIFT", [FeatureFlag.GenderPreferences]],
])("nobody is asked %s", async (_case, step, features) => {
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features };
  await goThroughOnboarding(step);
  await screen.findByText("In the app");
});
