import { useEffect } from "react";
import { Platform, StatusBar } from "react-native";
import { initialWindowMetrics, useSafeAreaInsets } from "react-native-safe-area-context";

/** The status bar's height in points when the app started. */
export const statusBarHeight =
  (Platform.OS === "ios" ? initialWindowMetrics?.insets.top : StatusBar.currentHeight) ?? 0;

let current = statusBarHeight;
const listeners: ((height: number) => void)[] = [];

/** For constants that live as long as the app: there is no way to unsubscribe. */
export function subscribeToStatusBarHeightChanges(listener: (height: number) => void) {
  listeners.push(listener);
}

/** Only iOS changes it while the app runs. */
export function updateStatusBarHeight(height: number) {
  if (Platform.OS !== "ios" || height <= 0 || height === current) return;
  current = height;
  for (const listener of listeners) listener(height);
}

/** Mounted once, near the root. */
export function StatusBarHeightInitializer() {
  const { top } = useSafeAreaInsets();
  useEffect(() => updateStatusBarHeight(top), [top]);
  return null;
}
