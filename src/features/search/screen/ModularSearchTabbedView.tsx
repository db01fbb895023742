import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { StyleSheet } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { useEventBusConsumer } from "@/core/eventBus";
import { useOnValueChange } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { useAgent } from "@/shop/agent/agentContext";
import type { FiltersState } from "../filters/filtersState";
import { useDefaultFilters } from "../filters/useDefaultFilters";
import { InTabbedModularSearchProvider } from "../inTabbedModularSearch";
import { ModularSearchProvider, useModularSearch } from "../modular/modularSearch";
import { ModularSearchAnalyticsProvider } from "../modular/searchAnalytics";
import { useModularSearchAnalyticsLogger } from "../modular/useModularSearchAnalyticsLogger";
import { SearchResults } from "./SearchResults";

interface Props {
  /** Another query than before is searched for in place of the former one. */
  initialFiltersState?: FiltersState;
}

/** The search beside the shopping agent's conversation. Mounted as long as it shows in the conversation's place. */
export function ModularSearchTabbedView({ initialFiltersState }: Props) {
  const routeKey = useContext(NavigationRouteContext)?.key;
  const isInFront = useIsScreenFocused();
  const { actions } = useAgent();
  useEffect(() => {
    if (!isInFront) return;
    actions.setSearchRouteKey(routeKey);
    return () => actions.setSearchRouteKey(undefined);
  }, [actions, routeKey, isInFront]);

  return (
    <KeyboardAvoidingView style={StyleSheet.absoluteFill}>
      <InTabbedModularSearchProvider>
        <ModularSearchAnalyticsProvider context={useModularSearchAnalyticsLogger()}>
          <ModularSearchProvider defaultFilters={useDefaultFilters({ initialFiltersState })} skipIfNoQuery>
            <Box flex={1} backgroundColor="bg-fill">
              <Content query={initialFiltersState?.query} />
            </Box>
          </ModularSearchProvider>
        </ModularSearchAnalyticsProvider>
      </InTabbedModularSearchProvider>
    </KeyboardAvoidingView>
  );
}

function Content({ query }: { query?: string }) {
  const isInFront = useIsScreenFocused();
  const { selectedFilters, setSelectedFilters } = useModularSearch();
  // A spelling that the user chose is for the one query.
  const search = (wanted: Pick<FiltersState, "query" | "autoCorrect">) =>
    setSelectedFilters({ ...selectedFilters, query: wanted.query, autoCorrect: wanted.autoCorrect });
  useOnValueChange(query, (next) => search({ query: next }));
  useEventBusConsumer({
    eventId: "agent_search_query_update",
    // Another conversation can lie over this one, with a search of its own.
    observer: (wanted) => isInFront && search(wanted),
  });
  return selectedFilters.query ? (
    <SearchResults pageType={PageType.Agent} onEndReachedThreshold={1.5} />
  ) : null;
}
