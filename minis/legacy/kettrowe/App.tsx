import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { HomeScreen } from "./HomeScreen";

const Stack = createNativeStackNavigator<{ "FaqMini.Home": undefined }>();

export const FaqMiniNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="FaqMini.Home" component={HomeScreen} />
  </Stack.Navigator>
);
