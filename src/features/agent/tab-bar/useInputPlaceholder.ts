import { useCurrentPageData } from "@/core/currentPage/context";
import { useNativeAgent } from "@/navigation/tabs/switches";
import { useAgent } from "@/shop/agent/agentContext";
import { dynamicInputPlaceholderText } from "./placeholderText";

export function useInputPlaceholder() {
  const agent = useAgent();
  const isNativeAgentEnabled = useNativeAgent();
  const page = useCurrentPageData().pageSearchContext.value;
  const hasStoreContext = !!agent.rezeContextItem.value;
  const hasOrdersPageContext = !!agent.pageContextItem.value;
  const isScopeLeft =
    (page?.searchTargetType === "reze_search" && !hasStoreContext) ||
    (page?.searchTargetType === "orders_search" && !hasOrdersPageContext);
  return dynamicInputPlaceholderText({
    isNativeAgentEnabled,
    hasStoreContext,
    hasProductContext: agent.hasProductContext.value,
    hasOrderContext: agent.hasOrderContext.value,
    hasOrdersPageContext,
    isNewThread: !agent.conversationToContinueIn.value,
    // Without the agent the text is then searched for everywhere.
    pageSearchContext: isScopeLeft && !isNativeAgentEnabled ? undefined : page,
  });
}
