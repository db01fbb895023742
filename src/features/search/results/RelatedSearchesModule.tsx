import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType, type PageType, SearchReferrer } from "@/analytics/vocabulary";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Grid } from "../Grid";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import type { SearchModule } from "../modular/searchModules";
import { isFromSearch } from "../searchModes";
import { useNavigateToSearch } from "../useNavigateToSearch";
import { RelatedSearch } from "./RelatedSearch";

interface Props {
  module: SearchModule<"RelatedSearches">;
  pageType: PageType;
}

/** What others search for who search for this. */
export function RelatedSearchesModule({ module, pageType }: Props) {
  const { title, matchedTerm, suggestions, moduleId, ordinalPosition } = module;
  const { eventLogger } = useModularSearchAnalytics();
  const { navigateToSearch } = useNavigateToSearch({
    isFromSearch: isFromSearch({ referralPageType: pageType }),
  });
  return (
    <VStack gap="space-12">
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
