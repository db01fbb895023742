import { useState } from "react";
import { AppState } from "react-native";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { useOnAppStateChange } from "@/platform/appState";

/** Whether the user can see the screen, for what should not play on without them. */
export function useIsInUse() {
  const [isAppActive, setAppActive] = useState(AppState.currentState !== "background");
  useOnAppStateChange((state) => setAppActive(state === "active"));
  return useIsScreenFocused() && isAppActive;
}
