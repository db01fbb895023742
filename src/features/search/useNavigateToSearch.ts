import { debounce } from "es-toolkit/function/debounce";
import { useMemo } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useInTabbedModularSearch } from "./inTabbedModularSearch";
import { useScreenStateContext } from "./screenState";
import { continuingSearch } from "./searchModes";
import type { DiscoverySearchParams } from "./searchParams";

/**
 * Starts a search from anywhere: above the screen on top, or in the shopping agent's tab where the user is in that. Of
 * quick presses in a row only the first counts.
 */
export function useNavigateToSearch({ isFromSearch = false } = {}) {
  const navigation = useTovoNavigation();
  const isInTab = useInTabbedModularSearch();
  const { currentScreenState } = useScreenStateContext();
  const open = useMemo(
    () =>
      debounce((params: DiscoverySearchParams) => navigation.push("DiscoverySearch", params), 250, {
        edges: ["leading"],
      }),
    [navigation],
  );

  return useActions(() => ({
    navigateToSearch(params: DiscoverySearchParams) {
      if (isInTab) {
        const { query, autoCorrect } = params.filtersState ?? {};
        if (query) produceEventBusEvent("agent_search_query_update", { query, autoCorrect });
        return;
      }
      open(isFromSearch ? continuingSearch(params, currentScreenState?.searchMode) : params);
    },
  })).send;
}
