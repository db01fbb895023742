import type { NavigationState, PartialState } from "@react-navigation/native";

type AnyState = NavigationState | PartialState<NavigationState>;

/** The focused route, and before it the routes that hold it. */
export function focusedRoutes(state: AnyState | undefined): AnyState["routes"][number][] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route, ...focusedRoutes(route.state)] : [];
}

/** The stack with the focused screen, when it lies over the tabs. */
export function stackOverTabs(state: NavigationState | undefined) {
  const [top, ...inside] = focusedRoutes(state);
  if (!top || top.name === "App" || inside.length === 0) return;
  const holder = inside.length > 1 ? inside.at(-2) : top;
  return holder && { name: holder.name, screenNames: holder.state?.routeNames ?? [] };
}
