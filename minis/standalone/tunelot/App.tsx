import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { ArtistsScreen } from "./ArtistsScreen";
import { HomeScreen } from "./home/HomeScreen";
import { AuthScreen } from "./music/AuthScreen";
import type { Routes } from "./types";

const Stack = createNativeStackNavigator<Routes>();

export const App = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, animation: "fade" }}>
    <Stack.Screen name="Home" component={HomeScreen} />
    <Stack.Screen name="Auth" component={AuthScreen} />
    <Stack.Screen name="Artists" component={ArtistsScreen} />
  </Stack.Navigator>
);
