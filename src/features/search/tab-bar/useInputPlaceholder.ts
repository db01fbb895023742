import { useCurrentPageData } from "@/core/currentPage/context";
import { useAgent } from "@/features/agent/agentContext";
import { useNativeAgent } from "@/navigation/tabs/switches";
import { dynamicInputPlaceholderText } from "./placeholderText";

export function useInputPlaceholder() {
  const agent = useAgent();
  const pageSearchContext = useCurrentPageData().pageSearchContext.value;
  const conversation = agent.conversationToContinueIn.value;
  return dynamicInputPlaceholderText({
    isNativeAgentEnabled: useNativeAgent(),
    hasStoreContext: !!agent.rezeContextItem.value,
    hasProductContext: agent.hasProductContext.value,
    hasOrderContext: agent.hasOrderContext.value,
    hasOrdersPageContext: !!agent.pageContextItem.value,
    isNewThread: !conversation,
    pageSearchContext,
  });
}
