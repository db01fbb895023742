import { useEffect, useState } from "react";
import { AppState, type AppStateStatus } from "react-native";
import { useActions } from "@/core/state/hooks";

/** Calls back with each new app state; "active" is the foreground. Gives back the function that ends it. */
export function observeAppActivity(listener: (state: AppStateStatus) => unknown) {
  const subscription = AppState.addEventListener("change", (state) => void listener(state));
  return () => subscription.remove();
}

/** Calls back with each new app state, and the one before, while the component is mounted. */
export function useOnAppStateChange(callback: (state: AppStateStatus, previous: AppStateStatus) => unknown) {
  const { send } = useActions(() => ({ callback }));
  useEffect(() => {
    let previous = AppState.currentState as AppStateStatus;
    return observeAppActivity((state) => {
      const before = previous;
      previous = state;
      return send.callback(state, before);
    });
  }, [send]);
}

/** Calls back each time the user comes back to the app. */
export function useOnAppActivate(callback: () => unknown) {
  useOnAppStateChange((state, previous) => {
    if (state === "active" && (previous === "background" || previous === "inactive")) return callback();
  });
}

/**
 * For whatever says "today" or "3 minutes ago": draws it anew each time the user comes back to the app. Gives a number
 * that is another one then.
 */
export function useReturnsToApp() {
  const [returns, setReturns] = useState(0);
  useOnAppActivate(() => setReturns((count) => count + 1));
  return returns;
}

/** Whether the user has the app in front of them. */
export function useIsAppActive() {
  const [isActive, setActive] = useState(AppState.currentState !== "background");
  useOnAppStateChange((state) => setActive(state === "active"));
  return isActive;
}
