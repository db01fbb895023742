import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

const agentPage = { pageType: PageType.Agent, autoReportPageView: true };

export default [
  {
    name: "Agent.ConversationRating",
    getComponent: lazyScreen(() => import("./rating/ConversationRatingScreen"), "ConversationRatingScreen"),
  },
  {
    name: "Agent.Index",
    getComponent: lazyScreen(() => import("./page/AgentScreen"), "AgentScreen"),
    initialParams: agentPage,
    options: { headerShown: false },
  },
  {
    name: "ShoppingAssistant.Chat",
    getComponent: lazyScreen(() => import("./chat/ChatScreen"), "ChatScreen"),
    initialParams: agentPage,
  },
  {
    name: "Threads.Index",
    getComponent: lazyScreen(() => import("./conversations/ThreadsScreen"), "ThreadsScreen"),
    initialParams: agentPage,
  },
] as const satisfies readonly StackScreen[];
