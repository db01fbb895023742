/*
 * Draws the root of the mini. Without a product it shows only a hint; otherwise it opens a stack
 * of four screens that starts at Home and draws no headers of its own. The provider stands around
 * the navigator, so the picture chosen on one screen is still chosen on the next.
 */
import { Box, SafeAreaView, Text, useTheme } from "@app/minis-legacy-sdk";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { StatusBar } from "react-native";
import { AppContextProvider } from "./AppContextProvider";
import { AvatarScreen } from "./AvatarScreen";
import { LoadingScreen } from "./generation/LoadingScreen";
import { HomeScreen } from "./HomeScreen";
import { ResultScreen } from "./ResultScreen";
import type { Routes } from "./types";
import { useHasProduct } from "./useProduct";

/**
 * Created once outside the component; a new stack at each render would remount the screens and
 * lose their state.
 */
const Stack = createNativeStackNavigator<Routes>();

export function App() {
  const { colors, barStyle } = useTheme();
  const backgroundColor = colors["backgrounds-regular"];
  // Checked before the provider mounts, because that takes its first selection from the product's
  // images. The hooks above run in both cases, which keeps their order the same.
  if (!useHasProduct()) {
    return (
      <Box
        flex={1}
        alignItems="center"
        justifyContent="center"
        padding="gutter"
        backgroundColor="backgrounds-regular"
      >
        <Text textAlign="center">Open a product’s page to try it on.</Text>
      </Box>
    );
  }
  return (
    <AppContextProvider>
      <SafeAreaView edges={["top", "left", "right", "bottom"]} style={{ flex: 1, backgroundColor }}>
        <StatusBar barStyle={barStyle} />
        <Stack.Navigator
          initialRouteName="Home"
          screenOptions={{ headerShown: false, contentStyle: { backgroundColor } }}
        >
          <Stack.Screen name="Home" component={HomeScreen} />
          <Stack.Screen name="Avatar" component={AvatarScreen} />
          <Stack.Screen name="Loading" component={LoadingScreen} />
          <Stack.Screen name="Result" component={ResultScreen} />
        </Stack.Navigator>
      </SafeAreaView>
    </AppContextProvider>
  );
}
