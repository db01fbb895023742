import { useRoute } from "@react-navigation/native";
import { useMemo } from "react";
import { useSharedValue } from "react-native-reanimated";
import { PageType } from "@/core/currentPage/pageType";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { UnderStatusBar } from "@/navigation/chrome/UnderStatusBar";
import { useHasTabBar } from "@/navigation/tabs/BottomTabBarContext";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { useDefaultFilters } from "../filters/useDefaultFilters";
import { ModularSearchProvider, useModularSearch } from "../modular/modularSearch";
import { ModularSearchAnalyticsProvider } from "../modular/searchAnalytics";
import { useModularSearchAnalyticsLogger } from "../modular/useModularSearchAnalyticsLogger";
import { SearchBarWithTypeahead } from "../SearchBarWithTypeahead";
import { ScreenStateContext } from "../screenState";
import { defaultFilters, placeholderForMode, SearchMode, validSearchMode } from "../searchModes";
import { type DiscoverySearchParams, type SearchRouteParams, searchParamsOf } from "../searchParams";
import { SearchResults } from "./SearchResults";
import { UnderSearchPromotion } from "./UnderSearchPromotion";
import type { ListPosition } from "./useHidingHeader";
import { useSimilarToImages } from "./useSimilarToImages";

/** One search and what it found. */
export function ModularSearchScreen() {
  const { filtersState, selectedFilters, searchMode, similarTo } = searchParamsOf(
    useRoute().params as SearchRouteParams | undefined,
  );
  const startFilters = useDefaultFilters({ initialFiltersState: filtersState });
  const similarIds = similarTo?.map((each) => (typeof each === "string" ? each : each.id));
  return (
    <ModularSearchAnalyticsProvider context={useModularSearchAnalyticsLogger()}>
      <ModularSearchProvider
        defaultFilters={startFilters}
        initialFilters={selectedFilters}
        similarTo={similarIds}
      >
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
  const { selectedFilters } = useModularSearch();
  const mode = validSearchMode({ continuingSearchMode: searchMode, selectedFilters });
  const screenState = useMemo(() => ({ currentScreenState: { searchMode: mode } }), [mode]);

  const scrollY = useSharedValue(0);
  const atBottom = useSharedValue(false);
  const listPosition = useMemo(() => ({ scrollY, atBottom }), [scrollY, atBottom]);
  const results = <MeasuredResults searchMode={mode} listPosition={listPosition} />;
  const bar = (
    <SearchBarWithTypeahead
      hideCashButton
      removeInsets={!hasTabBar}
      placeholder={placeholderForMode(mode)}
      similarTo={similarToImages}
      currentSearchQuery={query}
      initialFiltersState={defaultFilters(mode)}
    >
      {results}
    </SearchBarWithTypeahead>
  );
  return (
    <ScreenStateContext value={screenState}>
      <TabBarContextSetter
        searchTargetType={mode === SearchMode.TovoCashOffers ? "offers_search" : "product_search"}
        query={selectedFilters.query}
      />
      <UnderSearchPromotion {...listPosition}>
        {hasDynamicTabBar ? (
          <UnderStatusBar>{results}</UnderStatusBar>
        ) : hasTabBar ? (
          // The bar has the way back.
          bar
        ) : (
          <UnderStatusBar>{bar}</UnderStatusBar>
        )}
      </UnderSearchPromotion>
    </ScreenStateContext>
  );
}

interface MeasuredProps extends Pick<Props, "searchMode"> {
  listPosition: ListPosition;
}

function MeasuredResults({ searchMode, listPosition }: MeasuredProps) {
  const { results, networkStatus, error } = useModularSearch();
  const measured = usePerformanceMeasureProps({ interactiveData: results, networkStatus, error });
  return (
    <BaseLayout
      screenName={PageType.DiscoverySearchScreen}
      // The skeleton comes at once.
      renderAfterInteraction={false}
      performanceMeasureProps={measured}
    >
      <SearchResults
        pageType={PageType.DiscoverySearchScreen}
        searchMode={searchMode}
        listPosition={listPosition}
      />
    </BaseLayout>
  );
}
