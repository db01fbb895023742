import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { CommonActions } from "@react-navigation/native";
import { useActions } from "@/core/state/hooks";
import { playImpact } from "@/platform/haptics";

export interface TabRoute {
  key: string;
  name: string;
}

/** What both tab bars do: go to a tab, and back inside the one that is open. */
export function useTabActions({ state, navigation }: Pick<BottomTabBarProps, "state" | "navigation">) {
  const stack = state.routes[state.index]?.state;
  const canGoBack = (stack?.index ?? 0) > 0;
  const { send } = useActions(() => ({
    goBack() {
      if (!canGoBack) return;
      playImpact();
      navigation.dispatch({
        type: "GO_BACK",
        payload: { dismissType: "software_back_button" },
        target: stack?.key,
      });
    },
    pressTab(route: TabRoute, isFocused: boolean) {
      // A focused tab answers by going back to its first screen.
      const press = navigation.emit({ type: "tabPress", target: route.key, canPreventDefault: true });
      if (!isFocused && !press.defaultPrevented)
        navigation.dispatch({ ...CommonActions.navigate(route.name), target: state.key });
    },
  }));
  return { canGoBack, ...send };
}
