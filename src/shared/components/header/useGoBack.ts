import { NavigationContext, type NavigationProp, NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";

type Navigation = NavigationProp<object>;

/** Leaves the screen; nothing on the first screen of a tab, or outside of any stack. */
export function useGoBack() {
  const navigation = useContext(NavigationContext) as Navigation | undefined;
  const route = useContext(NavigationRouteContext);
  if (!navigation || !route) return undefined;
  const isFirst = navigation.getState().routes[0]?.key === route.key;
  return !isFirst || isOverOthers(navigation.getParent()) ? () => navigation.goBack() : undefined;
}

/** `canGoBack` would say yes in every tab but the first: tabs go back to the one that was open before. */
function isOverOthers(stack: Navigation | undefined): boolean {
  if (!stack || stack.getState().type === "tab") return false;
  return stack.getState().index > 0 || isOverOthers(stack.getParent());
}
