import { getNavigationCurrentRoute, useTovoActions } from "@app/minis-legacy-sdk";
import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext } from "react";

interface Impression {
  subjectType: string;
  subjectId: string;
  /** The current route, if left out. */
  pageValue?: string;
}

/** Tells the app what was seen. Nobody waits for it. */
export function useReportImpression() {
  const { reportImpression } = useTovoActions();
  const navigation = useContext(NavigationContext);
  return useCallback(
    (impression: Impression) => {
      void reportImpression({ pageValue: getNavigationCurrentRoute(navigation), ...impression });
    },
    [reportImpression, navigation],
  );
}
