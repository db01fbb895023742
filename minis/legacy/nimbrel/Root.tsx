/*
 * Sets up what the screens share: the device id, the buyer's attributes and the grid's films are
 * provided around a stack of three screens without headers, which starts at home. The providers
 * stand outside the navigator, so what they hold outlasts a single screen. That is how the grid
 * and the feed opened from it work on one list and one index.
 */
import { Box, useBuyerAttributes } from "@app/minis-legacy-sdk";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useMemo } from "react";
import { StatusBar } from "react-native";
import { CustomVideoFeedScreen } from "./feed/CustomVideoFeedScreen";
import { HomeScreen } from "./feed/HomeScreen";
import { VideoGridScreen } from "./grid/VideoGridScreen";
import { NimbrelContext } from "./NimbrelContext";
import { type Routes, SCREEN_NAME } from "./routes";
import { useDeviceId } from "./useDeviceId";
import { BuyerContext } from "./videos/BuyerContext";
import { VideoGridProvider } from "./videos/VideoGridProvider";

const Stack = createNativeStackNavigator<Routes>();

/** Stores' films, one a page, with ways to further ones. */
export function Root() {
  const deviceId = useDeviceId();
  // Stays the same object until the id changes. A new one at each render would make the context's
  // readers render again for nothing.
  const identity = useMemo(() => ({ deviceId }), [deviceId]);
  return (
    <Box flex={1} backgroundColor="backgrounds-regular">
      <StatusBar barStyle="light-content" />
      <NimbrelContext value={identity}>
        <BuyerContext value={useBuyerAttributes()}>
          <VideoGridProvider>
            <Stack.Navigator initialRouteName={SCREEN_NAME.HOME} screenOptions={{ headerShown: false }}>
              <Stack.Screen name={SCREEN_NAME.HOME} component={HomeScreen} />
              <Stack.Screen name={SCREEN_NAME.VIDEO_GRID} component={VideoGridScreen} />
              <Stack.Screen name={SCREEN_NAME.CUSTOM_VIDEO_FEED} component={CustomVideoFeedScreen} />
            </Stack.Navigator>
          </VideoGridProvider>
        </BuyerContext>
      </NimbrelContext>
    </Box>
  );
}
