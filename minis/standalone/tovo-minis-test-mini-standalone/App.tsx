import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { HomeScreen } from "./HomeScreen";
import { NativeFeaturesScreen } from "./NativeFeaturesScreen";

export type Screens = { "GettingStarted.Home": undefined; "GettingStarted.NativeFeatures": undefined };

const Stack = createNativeStackNavigator<Screens>();

/** Shows those who begin to write minis what they can build on. */
export const App = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="GettingStarted.Home" component={HomeScreen} />
    <Stack.Screen name="GettingStarted.NativeFeatures" component={NativeFeaturesScreen} />
  </Stack.Navigator>
);
