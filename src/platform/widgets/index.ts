import { NativeModules } from "react-native";

// The native half stands beside the home-screen widgets; a build without them has none.
const bridge = () => NativeModules.Widgetkit;

/** Lets every home-screen widget of the app draw itself anew. */
export const reloadAllTimelines = (): void => bridge()?.reloadAllTimelines?.();

export const reloadTimelines = (kind: string): void => bridge()?.reloadTimelines?.(kind);

/** Reads and writes what the app shares with its widgets. */
export const getItem = async (key: string): Promise<string | null | undefined> => bridge()?.getItem?.(key);
export const setItem = async (key: string, value: string): Promise<void> => bridge()?.setItem?.(key, value);
