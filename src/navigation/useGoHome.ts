import { useCallback } from "react";
import { useTovoNavigation } from "./useTovoNavigation";

/** Back to the home feed, whatever lies above it. */
export function useGoHome() {
  const navigation = useTovoNavigation();
  return useCallback(
    () => navigation.navigate("App", { screen: "Home", params: { screen: "Home.Index", pop: true } }),
    [navigation],
  );
}
