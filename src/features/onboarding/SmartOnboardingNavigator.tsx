import { PageType } from "@/core/currentPage/pageType";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { StartScreen } from "./StartScreen";

const Stack = createExtendedNativeStackNavigator();

/** What a user goes through before they come to the tabs. */
export const SmartOnboardingNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      name="SmartOnboarding.Start"
      component={StartScreen}
      initialParams={{ pageType: PageType.SmartOnboardingSplash, autoReportPageView: true }}
    />
  </Stack.Navigator>
);
