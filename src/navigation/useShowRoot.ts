import { NavigationContainerRefContext } from "@react-navigation/native";
import { useCallback, useContext } from "react";

interface RootRoute {
  name: string;
  params?: object;
  /** With a key of its own, a route that shows already stays as it is. */
  key?: string;
}

/** Gives the function that leaves a single route in the root stack. It also works once the caller's screen is gone. */
export function useShowRoot() {
  const container = useContext(NavigationContainerRefContext);
  return useCallback((route: RootRoute) => container?.resetRoot({ index: 0, routes: [route] }), [container]);
}
