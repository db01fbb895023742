/*
 * Puts the photo search's screens into one native stack that opens on HomeScreen, with the native
 * headers turned off.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useWarmUpFalAi } from "./analysis/useWarmUpFalAi";
import { HomeScreen } from "./HomeScreen";
import { LoadingScreen } from "./LoadingScreen";
import { PreviousSearchesScreen } from "./previous/PreviousSearchesScreen";
import { ResultsScreen } from "./results/ResultsScreen";
import type { Routes } from "./types";

const Stack = createNativeStackNavigator<Routes>();

export function App() {
  // Called above the navigator and not in a screen, so it stays mounted whichever screen is
  // showing.
  useWarmUpFalAi();
  return (
    <Stack.Navigator initialRouteName="HomeScreen" screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HomeScreen" component={HomeScreen} />
      <Stack.Screen name="LoadingScreen" component={LoadingScreen} options={{ animation: "fade" }} />
      <Stack.Screen name="ResultsScreen" component={ResultsScreen} options={{ animation: "fade" }} />
      <Stack.Screen name="PreviousSearchesScreen" component={PreviousSearchesScreen} />
    </Stack.Navigator>
  );
}
