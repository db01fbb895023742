import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ArtistsScreen } from "./ArtistsScreen";
import { HomeScreen } from "./home/HomeScreen";
import { AuthScreen } from "./music/AuthScreen";
import { useSpotifyAuth } from "./music/useSpotifyAuth";
import type { Routes } from "./types";

const Stack = createNativeStackNavigator<Routes>();

/** In milliseconds. So long the mini waits for the token of an earlier sign-in. */
const PATIENCE = 100;

export function Navigation() {
  const { accessToken } = useSpotifyAuth();
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  if (!isReady) return <View style={styles.dark} />;
  return (
    <Stack.Navigator
      // It counts only once.
      initialRouteName={accessToken ? "Artists" : "Home"}
      screenOptions={{ headerShown: false, animation: "fade" }}
    >
      <Stack.Screen name="Home" component={HomeScreen} />
      <Stack.Screen name="Auth" component={AuthScreen} />
      <Stack.Screen name="Artists" component={ArtistsScreen} />
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({ dark: { flex: 1, backgroundColor: "#000" } });
