import { useEffect } from "react";
import { useAppState } from "@/navigation/underCart/appState";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** Leaves the whole screen to the caller's page while that is in front. */
export function useWithoutTabBar() {
  const { showTabBar, hideTabBar } = useAppState();
  const navigation = useTovoNavigation();
  // An effect of the focus alone would come too early: from one such page to the next, the first one loses the focus
  // after the second is there, and brings the bar back.
  useEffect(() => {
    if (navigation.isFocused()) hideTabBar();
    const stops = [navigation.addListener("focus", hideTabBar), navigation.addListener("blur", showTabBar)];
    return () => {
      for (const stop of stops) stop();
      showTabBar();
    };
  }, [navigation, showTabBar, hideTabBar]);
}
