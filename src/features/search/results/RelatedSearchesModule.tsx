import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType, PageType, SearchReferrer } from "@/analytics/vocabulary";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { Box } from "@/shared/components/box/Box";
import { Grid } from "@/shared/components/grid/Grid";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { ProductCanvasCard } from "../canvas-card/ProductCanvasCard";
import { useModularSearch } from "../modular/modularSearch";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import type { SearchModule } from "../modular/searchModules";
import { useMerchantTrustProductsEnabled } from "../modular/useMerchantTrustProductsEnabled";
import { isFromSearch } from "../searchModes";
import { useNavigateToSearch } from "../useNavigateToSearch";
import { RelatedSearch } from "./RelatedSearch";

interface Props {
  module: SearchModule<"RelatedSearches">;
  pageType: PageType;
}

/** What others search for who search for this, beneath a way to look around. */
export function RelatedSearchesModule({ module, pageType }: Props) {
  const { title, matchedTerm, suggestions, moduleId, ordinalPosition } = module;
  const { eventLogger } = useModularSearchAnalytics();
  const { navigateToSearch } = useNavigateToSearch({
    isFromSearch: isFromSearch({ referralPageType: pageType }),
  });
  const hasProductCanvas = useFeatureFlag(FeatureFlag.ProductCanvas, { valueIfUninitialized: false });
  const { modules, selectedFilters } = useModularSearch();
  // The canvas corrects no spelling, and would be empty for one that the results were not found with.
  const correction = modules.find((module) => module.type === "HardAutoCorrection");
  const query = correction?.suggestedQuery ?? selectedFilters.query;
  const { isTreatment: showsStores } = useMerchantTrustProductsEnabled();
  const isSpaced = showsStores && pageType === PageType.DiscoverySearchScreen;
  return (
    <VStack gap="space-12" paddingTop={isSpaced ? "space-24" : undefined}>
      {hasProductCanvas && !!query && (
        <Box paddingBottom="space-12">
          <ProductCanvasCard initialQuery={query} />
        </Box>
      )}
      {!!title && (
        <Text variant="subtitle" accessibilityRole="header">
          {title}
        </Text>
      )}
      <Grid
        data={suggestions}
        fullWidthItemLayout="lastItem"
        spaceBetweenItems="space-12"
        renderItem={({ item: { id, term }, xPos, yPos }) => {
          const entity = {
            moduleId,
            entityId: id,
            entityType: EntityType.SearchTerm,
            position: { ordinal: ordinalPosition, xPos, yPos },
          };
          return (
            <TrackingPixel
              id={`${moduleId}-${id}`}
              eventData={entity}
              onImpression={eventLogger.onEntityViewed}
              resetImpressionOnNavigationBlur={false}
            >
              <RelatedSearch
                search={term}
                currentQuery={matchedTerm}
                onPress={() => {
                  eventLogger.onEntityTapped({ ...entity, entityId: term });
                  navigateToSearch({
                    filtersState: { query: term },
                    referralPageType: pageType,
                    referrer: SearchReferrer.RelatedSearch,
                  });
                }}
              />
            </TrackingPixel>
          );
        }}
      />
    </VStack>
  );
}
