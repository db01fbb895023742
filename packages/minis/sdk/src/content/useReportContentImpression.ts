import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext } from "react";
import { getNavigationCurrentRoute } from "../host/getNavigationCurrentRoute";
import { useTovoActions } from "../host/TovoActionsProvider";

/** Tells the app that the shopper has seen what somebody made in the mini. */
export function useReportContentImpression() {
  const { reportContentImpression } = useTovoActions();
  const navigation = useContext(NavigationContext);
  return useCallback(
    ({ publicId }: { publicId: string }) =>
      void reportContentImpression({ pageValue: getNavigationCurrentRoute(navigation), publicId }),
    [reportContentImpression, navigation],
  );
}
