import { useCallback } from "react";
import { useShowRoot } from "@/navigation/useShowRoot";

/** Gives the function that leaves everything for the question what the user shops for. */
export function useShoppingPreferencesFlow() {
  const showRoot = useShowRoot();
  return useCallback(() => {
    const params = { screen: "Onboarding.GenderPreferences", params: {}, modal: false };
    showRoot({ name: "Onboarding", params });
  }, [showRoot]);
}
