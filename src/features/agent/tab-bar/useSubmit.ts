import { SearchReferrer } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import type { FiltersState } from "@/features/search/filters/filtersState";
import { useRezeRecentSearches } from "@/features/search/in-store/useRezeRecentSearches";
import { useNavigateToOrdersSearch } from "@/features/search/useNavigateToOrdersSearch";
import { useNavigateToSearch } from "@/features/search/useNavigateToSearch";
import { useNativeAgent } from "@/navigation/tabs/switches";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAgent } from "@/shop/agent/agentContext";
import { useNavigateToProductListing } from "@/shop/store/useNavigateToProductListing";
import { type FrontScreen, isPreviousRouteAgentIndexAndConversationMatches } from "./frontScreen";

interface Options {
  front: FrontScreen;
  /** Of the searches among all products that start here. */
  initialFiltersState?: FiltersState;
}

/** Hands a typed text to the shopping agent, or searches what the page in front is about. */
export function useSubmit({ front, initialFiltersState }: Options) {
  const agent = useAgent();
  const { getPageType, pageSearchContext } = useCurrentPageData();
  const isForAgent = useNativeAgent() || pageSearchContext.value?.searchTargetType === "agent_search";
  const navigation = useTovoNavigation();
  const { navigateToSearch } = useNavigateToSearch({ isFromSearch: true });
  const { navigateToProductListing } = useNavigateToProductListing();
  const navigateToOrdersSearch = useNavigateToOrdersSearch();
  const rezeId = agent.rezeContextItem.value?.rezeId;
  const { addRecentRezeSearch } = useRezeRecentSearches({ rezeId: rezeId ?? "" });

  return useActions(() => {
    function search(query: string) {
      const page = pageSearchContext.peek();
      const isScopeLeft = page?.searchTargetType === "reze_search" && !rezeId;
      if (rezeId) addRecentRezeSearch(query);
      // The results of this one are in front already.
      if (query === page?.query && !isScopeLeft) return;
      if (agent.pageContextItem.peek()) navigateToOrdersSearch({ query });
      else if (rezeId) navigateToProductListing({ rezeId, query, initialQuery: query });
      else {
        navigateToSearch({
          filtersState: { ...initialFiltersState, query },
          referralPageType: getPageType(),
          referrer: SearchReferrer.SearchBar,
        });
      }
    }

    function ask(message: string) {
      const messageContextItems = agent.messageContextItems.peek();
      const conversation = agent.conversationToContinueIn.peek();
      const chat = { message, messageContextItems: [...messageContextItems] };
      const opening = { query: message, initialMessageContextItems: messageContextItems };

      if (pageSearchContext.peek()?.searchTargetType === "agent_search") {
        if (!conversation) return navigation.push("Agent.Index", opening);
        if (agent.searchRouteKey.peek() === front.key)
          return produceEventBusEvent("agent_search_query_update", { query: message });
        if (conversation.navigationRouteKey === front.key)
          return produceEventBusEvent("agent_chat_message", chat);
      }
      if (
        isPreviousRouteAgentIndexAndConversationMatches({
          routes: front.routes,
          conversationToContinueIn: conversation,
        })
      ) {
        navigation.goBack();
        // The conversation listens once it is in front.
        setTimeout(() => produceEventBusEvent("agent_chat_message", chat));
        return;
      }
      navigation.navigate("Agent.Index", {
        ...opening,
        ...(rezeId && { rezeId }),
        ...(conversation && { conversationId: conversation.conversationId }),
      });
    }

    return {
      /** For what the user has typed. */
      submit: isForAgent ? ask : search,
      /** For a suggestion, which only a search can answer. */
      search,
    };
  }).send;
}
