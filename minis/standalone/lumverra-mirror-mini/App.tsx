/*
 * Puts the mini's one screen into a native stack, with the navigator's own header hidden.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { HomeScreen } from "./HomeScreen";

const Stack = createNativeStackNavigator<{ "LumverraMirror.Home": undefined }>();

export const App = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="LumverraMirror.Home" component={HomeScreen} />
  </Stack.Navigator>
);
