import type { NavigationState, PartialState } from "@react-navigation/native";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import type { PageType } from "@/core/currentPage/pageType";
import type { PageParams } from "@/navigation/pageViews/getPageViewConfig";
import type { ConversationToContinue } from "@/shop/agent/agentContext";

type Routes = readonly { key?: string; name: string }[];

/** The screen that the user sees, in the tab that is open. */
export interface FrontScreen {
  key?: string;
  pageType?: PageType;
  /** Of the tab's stack, the one in front last. */
  routes: Routes;
}

export function frontScreenOf(tabs: NavigationState | PartialState<NavigationState>): FrontScreen {
  const front = focusedRoutes(tabs).at(-1);
  const { pageType } = (front?.params ?? {}) as PageParams;
  return { key: front?.key, pageType, routes: tabs.routes[tabs.index ?? 0]?.state?.routes ?? [] };
}

interface Continuation {
  routes: Routes;
  conversationToContinueIn: ConversationToContinue | undefined;
}

/** Whether going back leads to the conversation. */
export function isPreviousRouteAgentIndexAndConversationMatches({
  routes,
  conversationToContinueIn,
}: Continuation) {
  const previous = routes.at(-2);
  return (
    !!conversationToContinueIn &&
    previous?.name === "Agent.Index" &&
    previous.key === conversationToContinueIn.navigationRouteKey
  );
}
