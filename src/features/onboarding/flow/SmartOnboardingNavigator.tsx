import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";
import { StepHost } from "./StepHost";
import { stepScreens } from "./stepScreens";

const Stack = createExtendedNativeStackNavigator();

/** What a user goes through before they come to the tabs: the steps that the server names, one at a time. */
export const SmartOnboardingNavigator = () => (
  <Stack.Navigator
    screenOptions={{ ...useDefaultStackScreenOptions(), headerShown: false, animation: "fade" }}
    layout={({ navigation, children }) => <StepHost dispatch={navigation.dispatch}>{children}</StepHost>}
  >
    {stepScreens.map((screen) => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
  </Stack.Navigator>
);
