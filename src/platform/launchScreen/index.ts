import { hide, preventAutoHideAsync, setOptions } from "expo-splash-screen";

/** Keeps the picture that the system shows while the app loads. Called as early as possible. */
export function keepLaunchScreen() {
  setOptions({ fade: true });
  preventAutoHideAsync().catch(() => undefined); // It is gone already then.
}

export const hideSplashScreen = () => hide();
