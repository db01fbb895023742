import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { CorvaneProductProvider } from "./CorvaneProductProvider";
import { HomeScreen } from "./HomeScreen";

const Stack = createNativeStackNavigator<{ "WendrixTovoMini.Home": undefined }>();

export const WendrixTovoMiniNavigator = () => (
  <CorvaneProductProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="WendrixTovoMini.Home" component={HomeScreen} options={{ title: "Home" }} />
    </Stack.Navigator>
  </CorvaneProductProvider>
);
