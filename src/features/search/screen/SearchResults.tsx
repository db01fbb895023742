import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { useSharedTrackedIds } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { EntityType, type PageType, SearchReferrer } from "@/analytics/vocabulary";
import { CategoryFeedHeader } from "@/features/feed/screens/FeedHeader";
import { Box } from "@/shared/components/box/Box";
import { ModularSearchActionBarStickyHeader } from "../filter-bar/ModularSearchActionBarStickyHeader";
import { getCategoryTitle } from "../filter-screens/categories";
import type { CategoryFilter, FiltersState } from "../filters/filtersState";
import type { FilterOption } from "../filters/productFilters";
import { rootCategory } from "../filters/rootCategory";
import { useInTabbedModularSearch } from "../inTabbedModularSearch";
import { EmptySearchResults } from "../modular/EmptySearchResults";
import { ModularSearchResultsList } from "../modular/ModularSearchResultsList";
import { useModularSearch } from "../modular/modularSearch";
import { CategoryDrilldownPlaceholder, ResultsPlaceholder } from "../modular/placeholders";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import { isRelatedSearchesActionTrainModule } from "../modular/searchModules";
import { SearchMode } from "../searchModes";
import { type SearchRouteParams, searchParamsOf } from "../searchParams";
import { useNavigateToSearch } from "../useNavigateToSearch";
import { CategoryDrilldown, drilldownOf } from "./CategoryDrilldown";
import { type ListPosition, useHidingHeader } from "./useHidingHeader";

interface Props {
  pageType: PageType;
  searchMode?: SearchMode;
  /** How near the end is when the next page comes, in heights of the list. */
  onEndReachedThreshold?: number;
  /** Is told of the list. */
  listPosition?: ListPosition;
}

/** What the search around it has found, under its filters. */
export function SearchResults({ pageType, searchMode, onEndReachedThreshold, listPosition }: Props) {
  const { modules, isLoading, productFilters, selectedFilters } = useModularSearch();
  const { height, measure, offset, onScroll } = useHidingHeader({
    isListThere: !isLoading,
    position: listPosition,
  });
  // Other filters bring a new header, first over the placeholders and then over the results.
  const withTrackedIds = useSharedTrackedIds();
  const header = (
    <Box style={{ paddingTop: height }}>
      {withTrackedIds(<CategoryHeader pageType={pageType} searchMode={searchMode} />)}
    </Box>
  );
  const { category } = selectedFilters;
  const willHaveCategories =
    !productFilters.length && typeof category === "object" && Boolean(category?.hasChildren);
  return (
    <Box flex={1} overflow="hidden">
      <ModularSearchActionBarStickyHeader offset={offset} onHeightChange={measure} />
      <ModularSearchResultsList
        pageType={pageType}
        pinnedModule={modules.find(isRelatedSearchesActionTrainModule)}
        onScroll={onScroll}
        onEndReachedThreshold={onEndReachedThreshold}
        ListHeaderComponent={header}
        ListEmptyComponent={<EmptySearchResults />}
        LoadingComponent={
          <>
            {header}
            {willHaveCategories && <CategoryDrilldownPlaceholder />}
            <ResultsPlaceholder />
          </>
        }
      />
    </Box>
  );
}

/** The category that is searched, and those in it. */
function CategoryHeader({ pageType, searchMode }: Pick<Props, "pageType" | "searchMode">) {
  const { productFilters, selectedFilters } = useModularSearch();
  const openCategory = useOpenSmallerCategory(pageType);
  const { eventLogger } = useModularSearchAnalytics();
  const { category } = selectedFilters;
  const hasCategories = drilldownOf(productFilters).length > 0;
  const title = searchMode === SearchMode.TovoCashOffers ? undefined : titleOf(category, hasCategories);
  const entityOf = ({ item, xPos }: { item: FilterOption; xPos: number }) => ({
    moduleId: "category_drilldown",
    entityId: (item.value as CategoryFilter).categoryGid,
    entityType: EntityType.SearchCategory,
    position: { ordinal: 0, xPos, yPos: 0 },
  });
  return (
    <>
      {title && (
        <Box paddingTop="space-16">
          <CategoryFeedHeader title={title} />
        </Box>
      )}
      {hasCategories && (
        <Box paddingBottom="space-24">
          <CategoryDrilldown
            filters={productFilters}
            handlePress={(tile) => {
              eventLogger.onEntityTapped(entityOf(tile));
              openCategory(tile.item.value as CategoryFilter);
            }}
            handleImpression={(tile) => eventLogger.onEntityViewed(entityOf(tile))}
          />
        </Box>
      )}
    </>
  );
}

/** Gives what goes on with the same search in a part of its category. The way back leads to all of that again. */
function useOpenSmallerCategory(referralPageType: PageType) {
  const { selectedFilters, setSelectedFilters } = useModularSearch();
  const { similarTo } = searchParamsOf(useContext(NavigationRouteContext)?.params as SearchRouteParams);
  const { navigateToSearch } = useNavigateToSearch({ isFromSearch: true });
  const isInTab = useInTabbedModularSearch();
  return (category: CategoryFilter) => {
    const filters = { ...selectedFilters, category };
    // Beside the agent's conversation there is only one search.
    if (isInTab) return setSelectedFilters(filters);
    navigateToSearch({
      filtersState: { query: selectedFilters.query, category },
      selectedFilters: filters,
      similarTo,
      referralPageType,
      referrer: SearchReferrer.DrillDown,
    });
  };
}

/** Without a category there is a title only for the categories under it. */
const titleOf = (category: FiltersState["category"], hasCategories: boolean) =>
  getCategoryTitle(category) ?? (hasCategories && !category ? rootCategory.name : undefined);
