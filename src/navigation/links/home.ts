import { useMemo } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { useTovoNavigation } from "../useTovoNavigation";

export function useHomeNavigationHandler() {
  const navigation = useTovoNavigation();
  return useMemo(
    () => ({
      navigateToHome: () => {
        produceEventBusEvent("deep_link_to_home");
        navigation.navigate("App", { screen: "Home", params: { screen: "Home.Index", pop: true } });
      },
    }),
    [navigation],
  );
}
