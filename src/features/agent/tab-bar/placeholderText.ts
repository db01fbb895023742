import type { PageSearchContext, SearchTargetType } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";

interface Situation {
  isNativeAgentEnabled: boolean;
  hasStoreContext: boolean;
  hasProductContext: boolean;
  hasOrderContext: boolean;
  hasOrdersPageContext: boolean;
  /** No conversation with the agent is open yet. */
  isNewThread: boolean;
  pageSearchContext: PageSearchContext | undefined;
}

/** The agent is told what the page is about, unless the user has taken that out. */
const keysWithAgent: Partial<Record<SearchTargetType, (situation: Situation) => string | false>> = {
  reze_search: ({ hasStoreContext }) => hasStoreContext && "SearchPlaceholder",
  orders_search: ({ hasOrdersPageContext }) => hasOrdersPageContext && "SearchPlaceholderOrder",
  offers_search: () => "SearchPlaceholderExclusiveOffers",
  agent_search: ({ isNewThread }) => !isNewThread && "AgentConversationPrompt",
  product_details: ({ hasProductContext }) => hasProductContext && "SearchPlaceholderProductDetails",
  order_details: ({ hasOrderContext }) => hasOrderContext && "SearchPlaceholderOrderDetails",
};

const keys: Partial<Record<SearchTargetType, string>> = {
  reze_search: "SearchPlaceholder",
  orders_search: "SearchOrders",
  offers_search: "SearchExclusiveOffers",
  order_details: "SearchPlaceholderOrderDetails",
};

function keyFor(situation: Situation) {
  const target = situation.pageSearchContext?.searchTargetType;
  if (!target) return "AgentSearch";
  return situation.isNativeAgentEnabled || target === "agent_search"
    ? keysWithAgent[target]?.(situation) || "Search"
    : (keys[target] ?? "AgentSearch");
}

/** What the tab bar's input invites to, on the page in front. */
export const dynamicInputPlaceholderText = (situation: Situation) =>
  t(`ContextualSearchTabBar.${keyFor(situation)}`, { placeholder: situation.pageSearchContext?.rezeName });
