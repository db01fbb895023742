import { useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";

export const SCREEN_NAME = {
  HOME: "HomeScreen",
  VIDEO_GRID: "VideoGridScreen",
  CUSTOM_VIDEO_FEED: "CustomVideoFeedScreen",
} as const;

export type Routes = Record<(typeof SCREEN_NAME)[keyof typeof SCREEN_NAME], undefined>;

/** Where in the app the mini was opened. */
export const LOCATION = {
  HOME_FEED: "HOME_FEED",
  STORE_PAGE: "STORE_PAGE",
  PRODUCT_PAGE: "PRODUCT_PAGE",
} as const;

/** Leads to the mini's own screens. */
export const useNimbrelNavigation = () => useNavigation<NativeStackNavigationProp<Routes>>();
