import { NetworkStatus } from "@apollo/client";
import type { ReactElement } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { ResultsFilterBar } from "@/features/search/filter-bar/ResultsFilterBar";
import { EmptySearchResults } from "@/features/search/modular/EmptySearchResults";
import { ModularSearchResultsList } from "@/features/search/modular/ModularSearchResultsList";
import { useModularSearch } from "@/features/search/modular/modularSearch";
import { ResultsPlaceholder } from "@/features/search/modular/placeholders";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { CategoryFeedHeaderPlaceholder } from "./CategoryScreenLoadingPlaceholder";

/** The results of the search around it, under a header and their filters. */
export function CategorySearchResults({ header }: { header: ReactElement }) {
  const search = useModularSearch();
  const areFiltersNew = search.networkStatus === NetworkStatus.setVariables;

  return (
    <ModularSearchResultsList
      pageType={PageType.Category}
      ListHeaderComponent={
        <Box paddingTop="space-16">
          {header}
          <ResultsFilterBar />
        </Box>
      }
      ListEmptyComponent={<EmptySearchResults />}
      LoadingComponent={
        <Box paddingTop="space-16">
          {areFiltersNew ? (
            header
          ) : (
            <Box marginBottom="space-24">
              <CategoryFeedHeaderPlaceholder />
            </Box>
          )}
          <VStack gap="space-16">
            <ResultsFilterBar />
            <ResultsPlaceholder />
          </VStack>
        </Box>
      }
    />
  );
}
