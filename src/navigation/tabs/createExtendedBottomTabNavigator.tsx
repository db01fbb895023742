import { type BottomTabNavigatorProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import {
  createNavigatorFactory,
  type NavigationAction,
  type ParamListBase,
  type Router,
  type TabNavigationState,
} from "@react-navigation/native";
import { useCurrentPageData } from "@/core/currentPage/context";

type TabRouter = Router<TabNavigationState<ParamListBase>, NavigationAction>;

/** For a tab router: also tells when an action moves focus to another tab. */
const extendedTabRouter =
  (onTabChange: () => void) =>
  (router: TabRouter): Pick<TabRouter, "getStateForAction"> => ({
    getStateForAction(state, action, options) {
      const next = router.getStateForAction(state, action, options);
      const focused = next?.routes[next.index ?? -1];
      if (focused && focused.key !== state.routes[state.index]?.key) onTabChange();
      return next;
    },
  });

const { Navigator } = createBottomTabNavigator();

function ExtendedBottomTabNavigator(props: BottomTabNavigatorProps) {
  const page = useCurrentPageData();
  const renewPageView = () => {
    const before = page.getPageViewUuid();
    // Later, since the library also routes while it renders. By then the tab's page view may have begun.
    queueMicrotask(() => {
      if (page.getPageViewUuid() === before) page.resetPageViewUuid();
    });
  };
  return <Navigator UNSTABLE_router={extendedTabRouter(renewPageView) as never} {...props} />;
}

/** Bottom tabs whose change of tab renews the page view. */
export const createExtendedBottomTabNavigator = createNavigatorFactory(
  ExtendedBottomTabNavigator,
) as typeof createBottomTabNavigator;
