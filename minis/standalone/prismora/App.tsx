/*
 * Joins the mini's four screens in one native stack without headers, inside PaletteProvider, so
 * that all of them can read and set the shared background colour.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { OnboardScreen } from "./OnboardScreen";
import { PaletteProvider } from "./PaletteProvider";
import { PhotoScreen } from "./photo/PhotoScreen";
import { ResultsScreen } from "./results/ResultsScreen";
import { SharedContentScreen } from "./results/SharedContentScreen";
import type { Routes } from "./types";

/**
 * Onboarding opens first, since it is the first screen listed and no initialRouteName is given.
 */
const Stack = createNativeStackNavigator<Routes>();

export const App = () => (
  <PaletteProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Onboarding" component={OnboardScreen} />
      <Stack.Screen name="Photo" component={PhotoScreen} />
      <Stack.Screen name="Results" component={ResultsScreen} />
      <Stack.Screen name="SharedContent" component={SharedContentScreen} />
    </Stack.Navigator>
  </PaletteProvider>
);
