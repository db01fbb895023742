import {
  NavigationContainerRefContext,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type Route,
  StackActions,
  useNavigation,
} from "@react-navigation/native";
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import { useContext, useMemo } from "react";
import type { TabName } from "@/core/currentPage/context";
import { FIRST_SCREENS, ROOT_ROUTES, type RootRoute } from "./rootRoutes";
import type { StackScreenName } from "./stacks/registry";

export type ScreenName = StackScreenName | RootRoute | TabName;

type ScreenNavigation = NavigationProp<
  ParamListBase,
  string,
  string | undefined,
  NavigationState,
  NativeStackNavigationOptions,
  NativeStackNavigationEventMap
>;

interface NavigationTarget {
  name: ScreenName;
  params?: object;
  /** Goes back to a screen of that name, when the stack has one. Always so for what the root stack holds. */
  pop?: boolean;
  /** Keeps the parameters that the screen has already. */
  merge?: boolean;
}

export interface TovoNavigation extends Omit<ScreenNavigation, "navigate"> {
  navigate(name: ScreenName, params?: object, options?: Pick<NavigationTarget, "pop" | "merge">): void;
  navigate(target: NavigationTarget): void;
  /** Opens a new screen, also above another of that name. */
  push(name: ScreenName, params?: object): void;
  replace(name: ScreenName, params?: object): void;
  pop(count?: number): void;
  popToTop(): void;
  /** The screen on top, whichever navigator holds it. */
  getCurrentRoute(): Route<string> | undefined;
}

/**
 * Moves between screens. Works in every screen, and outside them for what lies over the whole app: there it acts
 * on the screen that the user sees.
 */
export function useTovoNavigation(): TovoNavigation {
  const navigation = useNavigation<ScreenNavigation>();
  const container = useContext(NavigationContainerRefContext);

  return useMemo(() => {
    const { dispatch } = navigation;
    return {
      push: (name: string, params?: object) => dispatch(StackActions.push(name, params)),
      replace: (name: string, params?: object) => dispatch(StackActions.replace(name, params)),
      pop: (count?: number) => dispatch(StackActions.pop(count)),
      popToTop: () => dispatch(StackActions.popToTop()),
      ...navigation,
      ...(navigation === container && { getState: container.getRootState }),
      getCurrentRoute: () => container?.getCurrentRoute(),
      navigate: (target: string | NavigationTarget, params?: object, options?: object) => {
        const { name, ...rest } = withWayBack(
          typeof target === "string" ? { name: target as ScreenName, params, ...options } : target,
        );
        navigation.navigate(name as string, rest.params, { pop: rest.pop, merge: rest.merge });
      },
    } as TovoNavigation;
  }, [navigation, container]);
}

interface NestedTarget {
  screen?: string;
  params?: NestedTarget;
}

/**
 * A target as the library needs it, so that the screens below stay as the user left them:
 * - The root stack holds each of its routes once; a second "App" would be a second set of tabs.
 * - A tab is reached through "App", also from what covers the tabs.
 * - A tab keeps its first screen beneath others, even when it was never open, and holds it once.
 */
function withWayBack({ name, params, ...options }: NavigationTarget): NavigationTarget {
  if (isTab(name)) return withWayBack({ name: "App", params: { screen: name, params }, ...options });
  if (!(ROOT_ROUTES as readonly string[]).includes(name)) return { name, params, ...options };

  const { screen: tab = "", params: inTab } = (params ?? {}) as NestedTarget;
  if (name === "App" && isTab(tab) && inTab?.screen) {
    const isFirst = inTab.screen === FIRST_SCREENS[tab];
    params = { ...params, params: { ...(isFirst ? { pop: true } : { initial: false }), ...inTab } };
  }
  return { pop: true, name, params, ...options };
}

const isTab = (name: string): name is TabName => Object.hasOwn(FIRST_SCREENS, name);
