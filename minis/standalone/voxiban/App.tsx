/*
 * Puts the mini together: its screens in one stack, inside the favorite products, inside the error
 * boundary. The provider is above the navigator, so all the screens share it and it outlasts
 * moving between them. The boundary is outermost, so it also catches what breaks in the provider.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { ErrorBoundary } from "./ErrorBoundary";
import { BACKDROP } from "./look";
import { FavoriteProductsProvider } from "./reviews/FavoriteProductsProvider";
import { GeneratingScreen } from "./reviews/GeneratingScreen";
import { HomeScreen } from "./reviews/HomeScreen";
import { NoFavoritesScreen } from "./reviews/NoFavoritesScreen";
import { ProductSelectionScreen } from "./reviews/ProductSelectionScreen";
import { ProductRoulette } from "./roulette/ProductRoulette";
import type { Routes } from "./types";
import { VoiceSettings } from "./voices/VoiceSettings";

/**
 * Typed by `Routes`, so a screen name that isn't listed there doesn't compile.
 */
const Stack = createNativeStackNavigator<Routes>();

/**
 * Home comes first and is therefore where the stack starts.
 */
export const App = () => (
  <ErrorBoundary>
    <FavoriteProductsProvider>
      <Stack.Navigator screenOptions={{ headerShown: false, contentStyle: { backgroundColor: BACKDROP } }}>
        <Stack.Screen name="Home" component={HomeScreen} />
        <Stack.Screen name="ProductSelection" component={ProductSelectionScreen} />
        <Stack.Screen name="Generating" component={GeneratingScreen} />
        <Stack.Screen name="ProductRoulette" component={ProductRoulette} />
        <Stack.Screen name="NoFavorites" component={NoFavoritesScreen} />
        <Stack.Screen name="VoiceSettings" component={VoiceSettings} />
      </Stack.Navigator>
    </FavoriteProductsProvider>
  </ErrorBoundary>
);
