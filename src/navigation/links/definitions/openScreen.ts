import type { NavigationState, PartialState } from "@react-navigation/native";
import { PageType } from "@/core/currentPage/pageType";
import { opensAboveMini } from "@/navigation/stacks/aboveMini";
import type { ScreenName } from "@/navigation/useTovoNavigation";
import type { LinkContext, LinkHooks } from "../types";

type State = NavigationState | PartialState<NavigationState>;

type Origin = Pick<LinkContext, "fromDeeplink">;
type TabContext = Origin & Pick<LinkContext, "navigation"> & { hooks: Pick<LinkHooks, "currentPage"> };

/** Opens a screen that every stack holds where the user is. Over what has no such stack, in the tab beneath. */
export function openScreen(context: LinkContext, name: ScreenName, params?: object) {
  if (canOpenHere(context, name)) context.navigation.navigate(name, withWayIn(context, params));
  else openInTab(context, name, params);
}

/** The same, as a new screen above another of that name. */
export function pushScreen(context: LinkContext, name: ScreenName, params?: object) {
  if (canOpenHere(context, name)) context.navigation.push(name, withWayIn(context, params));
  else openInTab(context, name, params);
}

/** Opens a screen in the tab that was open last, closing what covers the tabs. */
export function openInTab(context: TabContext, name: ScreenName, params?: object) {
  const screen = context.hooks.currentPage.getActiveTab();
  const page = { screen: name, params: withWayIn(context, params), initial: false };
  context.navigation.navigate("App", { screen, params: page });
}

/** Tells a page that a link from outside has led to it, unless its own parameters say more. */
export const withWayIn = ({ fromDeeplink }: Origin, params?: object) =>
  fromDeeplink ? { referralPageType: PageType.DeepLinkUrl, ...params } : params;

export const openModal = (context: LinkContext, screen: string, params: object) =>
  context.navigation.navigate("Modals", {
    presentation: "fullScreenModal",
    screen,
    params: withWayIn(context, params),
  });

/** Whether a stack on screen, from the root to the top, holds a screen of that name. */
function canOpenHere({ navigation }: LinkContext, name: ScreenName) {
  let state: State | undefined = navigation.getState();
  while (state) {
    if (state.routeNames?.includes(name)) return true;
    if (state.routeNames?.includes("MiniAppModals") && opensAboveMini(name)) return true;
    state = state.routes[state.index ?? state.routes.length - 1]?.state;
  }
  return false;
}
