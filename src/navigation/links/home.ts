import { useMemo } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { useGoHome } from "../useGoHome";

export function useHomeNavigationHandler() {
  const goHome = useGoHome();
  return useMemo(
    () => ({
      navigateToHome: () => {
        produceEventBusEvent("deep_link_to_home");
        goHome();
      },
    }),
    [goHome],
  );
}
