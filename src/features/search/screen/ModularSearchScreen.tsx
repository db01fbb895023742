import { useRoute } from "@react-navigation/native";
import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { CategoryFeedHeader } from "@/features/feed/screens/FeedHeader";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { UnderStatusBar } from "@/navigation/chrome/UnderStatusBar";
import { useHasTabBar } from "@/navigation/tabs/BottomTabBarContext";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { ResultsFilterBar } from "../filter-bar/ResultsFilterBar";
import { useDefaultFilters } from "../filters/useDefaultFilters";
import { EmptySearchResults } from "../modular/EmptySearchResults";
import { ModularSearchResultsList } from "../modular/ModularSearchResultsList";
import { ModularSearchProvider, useModularSearch } from "../modular/modularSearch";
import { ProductSearchResultsListPlaceholder } from "../modular/placeholders";
import { ModularSearchAnalyticsProvider } from "../modular/searchAnalytics";
import { useModularSearchAnalyticsLogger } from "../modular/useModularSearchAnalyticsLogger";
import { SearchBarWithTypeahead } from "../SearchBarWithTypeahead";
import { ScreenStateContext } from "../screenState";
import { placeholderForMode, validSearchMode } from "../searchModes";
import { type DiscoverySearchParams, type SearchRouteParams, searchParamsOf } from "../searchParams";
import { useSimilarToImages } from "./useSimilarToImages";

/** One search and what it found. */
// TODO(search): the smaller categories.
export function ModularSearchScreen() {
  const { filtersState, searchMode, similarTo } = searchParamsOf(
    useRoute().params as SearchRouteParams | undefined,
  );
  const defaultFilters = useDefaultFilters({ initialFiltersState: filtersState });
  const similarIds = similarTo?.map((each) => (typeof each === "string" ? each : each.id));
  return (
    <ModularSearchAnalyticsProvider context={useModularSearchAnalyticsLogger()}>
      <ModularSearchProvider defaultFilters={defaultFilters} similarTo={similarIds}>
        <SearchUnderBar searchMode={searchMode} query={filtersState?.query} similarTo={similarIds} />
      </ModularSearchProvider>
    </ModularSearchAnalyticsProvider>
  );
}

interface Props extends Pick<DiscoverySearchParams, "searchMode"> {
  query?: string;
  /** The ids of products. */
  similarTo?: readonly string[];
}

function SearchUnderBar({ searchMode, query, similarTo }: Props) {
  const similarToImages = useSimilarToImages(similarTo);
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const hasTabBar = useHasTabBar();
  const mode = validSearchMode({
    continuingSearchMode: searchMode,
    selectedFilters: useModularSearch().selectedFilters,
  });
  const screenState = useMemo(() => ({ currentScreenState: { searchMode: mode } }), [mode]);

  const bar = (
    <SearchBarWithTypeahead
      hideCashButton
      removeInsets={!hasTabBar}
      placeholder={placeholderForMode(mode)}
      similarTo={similarToImages}
      currentSearchQuery={query}
    >
      <SearchResults />
    </SearchBarWithTypeahead>
  );
  return (
    <ScreenStateContext value={screenState}>
      {hasDynamicTabBar ? (
        <UnderStatusBar>
          <SearchResults />
        </UnderStatusBar>
      ) : hasTabBar ? (
        // The bar has the way back.
        bar
      ) : (
        <UnderStatusBar>{bar}</UnderStatusBar>
      )}
    </ScreenStateContext>
  );
}

function SearchResults() {
  const { category } = useModularSearch().selectedFilters;
  const header = (
    <Box paddingTop="space-16">
      {typeof category === "object" && <CategoryFeedHeader title={category?.name} />}
      <ResultsFilterBar />
    </Box>
  );
  return (
    <BaseLayout screenName={PageType.DiscoverySearchScreen}>
      <ModularSearchResultsList
        pageType={PageType.DiscoverySearchScreen}
        ListHeaderComponent={header}
        ListEmptyComponent={<EmptySearchResults />}
        LoadingComponent={
          <>
            {header}
            <ProductSearchResultsListPlaceholder />
          </>
        }
      />
    </BaseLayout>
  );
}
