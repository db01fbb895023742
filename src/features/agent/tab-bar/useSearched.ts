import { useEffect, useRef } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useAgent } from "@/shop/agent/agentContext";
import { useInputPlaceholder } from "./useInputPlaceholder";

/** What the text is looked for in. It stays while the typeahead fades out, which would begin anew for the next page. */
export function useSearched(isOpen: boolean) {
  const agent = useAgent();
  const searched = {
    target: useCurrentPageData().pageSearchContext.value?.searchTargetType,
    placeholder: useInputPlaceholder(),
    rezeContextItem: agent.rezeContextItem.value,
    pageContextItem: agent.pageContextItem.value,
    messageContextItems: agent.messageContextItems.value,
    conversationToContinueIn: agent.conversationToContinueIn.value,
  };
  const last = useRef(searched);
  useEffect(() => {
    if (isOpen) last.current = searched;
  });
  return isOpen ? searched : last.current;
}

export type Searched = ReturnType<typeof useSearched>;
