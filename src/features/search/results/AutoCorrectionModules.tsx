import { EntityType, PageType, SearchReferrer } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import type { SearchModule } from "../modular/searchModules";
import type { DiscoverySearchParams } from "../searchParams";
import { useNavigateToSearch } from "../useNavigateToSearch";

/** Offers another spelling than the one whose results are shown. */
export function SoftAutoCorrectionModule({ module }: { module: SearchModule<"SoftAutoCorrection"> }) {
  const { suggestedQuery } = module;
  const searchFor = useSearchFor(module);
  return (
    <HStack flexWrap="wrap">
      <Text variant="bodyLarge">{`${t("Discovery.Search.DidYouMean")}: `}</Text>
      <PressableText
        variant="bodyLarge"
        color="text-brand"
        accessibilityRole="button"
        onPress={() =>
          searchFor(suggestedQuery, EntityType.SearchSoftAutoCorrection, {
            filtersState: { query: suggestedQuery, autoCorrect: "soft_auto_correct_accepted" },
            referralPageType: PageType.DiscoverySearchScreen,
            referrer: SearchReferrer.SoftAutoCorrection,
          })
        }
      >
        {suggestedQuery}
      </PressableText>
    </HStack>
  );
}

/** Says that the results are those of another spelling, and leads to those of the user's own. */
export function HardAutoCorrectionModule({ module }: { module: SearchModule<"HardAutoCorrection"> }) {
  const { suggestedQuery, originalQuery } = module;
  const searchFor = useSearchFor(module);
  const { getPageType } = useCurrentPageData();
  return (
    <VStack gap="space-4">
      <Text variant="subtitle">{`${t("Discovery.Search.ShowingResultsFor")} “${suggestedQuery}”`}</Text>
      <HStack flexWrap="wrap">
        <Text variant="bodySmall" color="text-tertiary">
          {`${t("Discovery.Search.SearchInsteadFor")}\u00a0`}
        </Text>
        <PressableText
          variant="bodySmall"
          color="text-brand"
          accessibilityRole="button"
          onPress={() =>
            searchFor(originalQuery, EntityType.SearchHardAutoCorrection, {
              filtersState: { query: originalQuery, autoCorrect: "ignore_hard_auto_correct" },
              referralPageType: getPageType(),
              referrer: SearchReferrer.HardAutoCorrection,
            })
          }
        >
          {originalQuery}
        </PressableText>
      </HStack>
    </VStack>
  );
}

function useSearchFor({ moduleId, ordinalPosition, yPos }: SearchModule) {
  const { eventLogger } = useModularSearchAnalytics();
  const { navigateToSearch } = useNavigateToSearch({ isFromSearch: true });
  return (entityId: string, entityType: EntityType, params: DiscoverySearchParams) => {
    eventLogger.onEntityTapped({
      moduleId,
      entityId,
      entityType,
      position: { ordinal: ordinalPosition, xPos: 0, yPos },
    });
    navigateToSearch(params);
  };
}
