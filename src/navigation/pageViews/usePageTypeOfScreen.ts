import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useMemo } from "react";
import { getPageTypeFromRoute } from "./getPageTypeFromRoute";

/** The page type of the screen around the caller, which is drawn before its page view begins. */
export function usePageTypeOfScreen() {
  const route = useContext(NavigationRouteContext);
  return useMemo(() => route && getPageTypeFromRoute(route), [route]);
}
