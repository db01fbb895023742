import type { NavigationState, PartialState } from "@react-navigation/native";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { UNDERCART_ROUTE } from "../underCart/appState";

/**
 * The route that the user sees, and before it those that hold it. The cart lies under the tabs and is in no stack; what
 * is paid from there covers both.
 */
export function shownRoutes(
  state: NavigationState | PartialState<NavigationState> | undefined,
  isCartOpen: boolean,
): { key?: string; name: string; params?: object }[] {
  const routes = focusedRoutes(state);
  return isCartOpen && (!routes[0] || routes[0].name === "App") ? [UNDERCART_ROUTE] : routes;
}
