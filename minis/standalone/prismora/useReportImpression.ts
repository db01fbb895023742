import { getNavigationCurrentRoute, useTovoActions } from "@app/minis-sdk";
import { useCallback } from "react";
import { useAppNavigation } from "./useAppNavigation";

interface Impression {
  subjectType: string;
  subjectId: string;
}

/** Tells the app what was seen or pressed. Nobody waits for it. */
export function useReportImpression() {
  const { reportImpression } = useTovoActions();
  const navigation = useAppNavigation();
  return useCallback(
    (impression: Impression) => {
      void reportImpression({ ...impression, pageValue: getNavigationCurrentRoute(navigation) });
    },
    [reportImpression, navigation],
  );
}
