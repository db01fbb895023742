import { type ReactNode, useEffect } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";
import { SearchReferrer } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { SuggestionChipsView } from "@/shared/components/forms/SuggestionChipsView";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { SpacingToken } from "@/shared/components/theme/theme";
import { CollapsibleListContainer } from "../bars/CollapsibleListContainer";
import { WemboButton } from "../bars/WemboButton";
import { CategoryGrid, CategoryGridListPlaceholder } from "../CategoryGrid";
import { RecentSearchListItem } from "./RecentSearchListItem";
import { SearchPredictionsListFooter } from "./SearchPredictionsListFooter";
import { SearchPredictionsPlaceholder } from "./SearchPredictionsPlaceholder";
import { toRecentRecords } from "./suggestionRecords";
import { GuidedSuggestionsDocument } from "./suggestions.generated";
import { useRecentSearches } from "./useRecentSearches";
import type { TypeaheadActions } from "./useTypeaheadActions";

interface Props extends Pick<ScrollViewProps, "keyboardDismissMode"> {
  actions: TypeaheadActions;
}

const FIRST_RECENTS = 5;

/** What to search for, as long as nothing is typed. */
export function EmptySuggestionContainer({ actions, keyboardDismissMode }: Props) {
  const { recentSearches, isLoading, removeRecentSearchItem } = useRecentSearches();
  const guided = useQuerySignal(GuidedSuggestionsDocument, {
    variables: {},
    fetchPolicy: "cache-and-network",
    // The user can type without them.
    useDefaultErrorHandling: false,
  });
  const areTrendsLoading = !guided.data.value && !guided.error.value;
  const trends = guided.data.value?.guidedSuggestions;
  const trendingQueries = trends?.trendingQueries ?? [];
  const trendingCategories = trends?.trendingCategories ?? [];
  useEffect(() => {
    if (!isLoading) actions.reportShown(toRecentRecords(recentSearches));
  }, [recentSearches, isLoading, actions]);

  // They stand first: coming later, they would move the rest from under the finger.
  if (isLoading) return <SearchPredictionsPlaceholder withClearButton />;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={keyboardDismissMode}
      testID="typeahead-suggestions"
    >
      <VStack gap="space-24" paddingTop="space-8">
        {recentSearches.length > 0 && (
          <Suggestions title={t("DiscoverySearch.Recent.Title")}>
            <CollapsibleListContainer
              displayNumItems={FIRST_RECENTS}
              data={recentSearches}
              isLoading={false}
              renderShowAllTitle={(count) => t("DiscoverySearch.Recent.ShowAll", { count })}
              renderHideTitle={() => t("DiscoverySearch.Recent.ShowFewer")}
              renderListComponent={(searches) => (
                <VStack gap="space-12">
                  {searches.map((search, index) => (
                    <RecentSearchListItem
                      key={search.id}
                      search={search}
                      index={index}
                      actions={actions}
                      onRemove={() => void removeRecentSearchItem(search)}
                    />
                  ))}
                </VStack>
              )}
            />
          </Suggestions>
        )}
        {(areTrendsLoading || trendingQueries.length > 0) && (
          <Suggestions title={t("DiscoverySearch.Trending.Queries")} gap="space-0">
            <SuggestionChipsView
              items={trendingQueries}
              isLoading={areTrendsLoading}
              getItemKey={(query) => query}
              onChipPress={(query) =>
                actions.search(query, {
                  source: "trending_queries",
                  position: trendingQueries.indexOf(query),
                })
              }
            />
          </Suggestions>
        )}
        {(areTrendsLoading || trendingCategories.length > 0) && (
          <Suggestions title={t("DiscoverySearch.Trending.Categories")}>
            {areTrendsLoading ? (
              <CategoryGridListPlaceholder />
            ) : (
              <CategoryGrid
                categories={trendingCategories}
                referrer={SearchReferrer.CategoryBrowsing}
                handleCategoryPress={({ viewProps: { item } }) =>
                  actions.openCategory(item, {
                    source: "trending_categories",
                    position: trendingCategories.findIndex(
                      ({ categoryGid }) => categoryGid === item.categoryGid,
                    ),
                  })
                }
              />
            )}
          </Suggestions>
        )}
        <WemboButton variant="search-row" onPress={actions.askAssistant} />
      </VStack>
      <SearchPredictionsListFooter />
    </ScrollView>
  );
}

interface SuggestionsProps {
  title: string;
  /** Below the title. */
  gap?: SpacingToken;
  children: ReactNode;
}

const Suggestions = ({ title, gap = "space-12", children }: SuggestionsProps) => (
  <VStack gap={gap}>
    <Text variant="subtitle" accessibilityRole="header" marginHorizontal="screen-margin">
      {title}
    </Text>
    {children}
  </VStack>
);
