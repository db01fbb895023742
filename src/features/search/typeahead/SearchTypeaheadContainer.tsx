import { useState } from "react";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { EmptySuggestionContainer } from "./EmptySuggestionContainer";
import { SearchPredictionsContainer, type SearchTypeaheadTabValue } from "./SearchPredictionsContainer";
import { type TypeaheadProps, useTypeaheadActions } from "./useTypeaheadActions";

interface Props extends TypeaheadProps {
  /** Scrolling leaves the keyboard open. */
  suppressKeyboardDismiss?: boolean;
}

/**
 * Helps while the user types: first with past searches and what others look for, then with what the text may mean.
 * Stands under a search input, and opens all but texts by itself.
 */
export function SearchTypeaheadContainer({ suppressKeyboardDismiss = false, ...props }: Props) {
  const query = props.searchQuery.trim();
  const [selectedTab, setSelectedTab] = useState<SearchTypeaheadTabValue>("all");
  const actions = useTypeaheadActions({ ...props, searchQuery: query });
  const keyboardDismissMode = suppressKeyboardDismiss ? "none" : "on-drag";
  return (
    <VirtualizedTrackingProvider>
      {query ? (
        <SearchPredictionsContainer
          query={query}
          isAmongOffers={Boolean(props.initialFiltersState?.tovoCashOffer)}
          actions={actions}
          selectedTab={selectedTab}
          onTabSelected={setSelectedTab}
          keyboardDismissMode={keyboardDismissMode}
        />
      ) : (
        <EmptySuggestionContainer actions={actions} keyboardDismissMode={keyboardDismissMode} />
      )}
    </VirtualizedTrackingProvider>
  );
}
