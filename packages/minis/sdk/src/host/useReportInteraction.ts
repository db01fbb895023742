import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext } from "react";
import { getNavigationCurrentRoute } from "./getNavigationCurrentRoute";
import { useTovoActions } from "./TovoActionsProvider";

export interface Interaction {
  interactionType: string;
  interactionValue?: string;
  /** The current route, if left out. */
  pageValue?: string;
}

/** Tells the app what the shopper did in the mini. Nobody waits for it, and nobody hears of a failure. */
export function useReportInteraction() {
  const { reportInteraction } = useTovoActions();
  // `useNavigation` would throw where there is no screen around.
  const navigation = useContext(NavigationContext);
  return useCallback(
    (interaction: Interaction) => {
      void reportInteraction({ pageValue: getNavigationCurrentRoute(navigation), ...interaction });
    },
    [reportInteraction, navigation],
  );
}
