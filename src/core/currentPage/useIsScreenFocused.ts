import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";

/** Whether the surrounding screen is the one on top. Sheets and bars outside every screen always are. */
export function useIsScreenFocused() {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (changed: () => void) => {
      const ends = [navigation?.addListener("focus", changed), navigation?.addListener("blur", changed)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  const isFocused = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(subscribe, isFocused, isFocused);
}
