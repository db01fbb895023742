import { t } from "@/core/i18n/translator";
import { useGoHome } from "@/navigation/useGoHome";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";
import { FollowingIllustration } from "./FollowingIllustration";

/** For users who follow no store: alone on the screen, or compact above what is recommended to them. */
export function FollowingEmptyView({ compact }: { compact: boolean }) {
  const goHome = useGoHome();
  if (compact) {
    return (
      <Card
        testID="empty-with-recommendations-card"
        padding="space-12"
        margin="space-20"
        marginTop="space-0"
        gap="space-12"
      >
        <Box gap="space-2">
          <Text variant="bodyTitleSmall">
            {t("Feed.FollowingFeedScreen.EmptyStateWithRecommendations.PrimaryText")}
          </Text>
          <Text variant="caption">
            {t("Feed.FollowingFeedScreen.EmptyStateWithRecommendations.SecondaryText")}
          </Text>
        </Box>
        <Button
          testID="shopping-button"
          variant="primary"
          size="m"
          text={t("Feed.FollowingFeedScreen.EmptyStateWithRecommendations.CTA")}
          onPress={goHome}
        />
      </Card>
    );
  }
  return (
    <Box testID="complete-empty-container" alignItems="center" marginVertical="space-36">
      <Box width="75%" gap="space-12">
        <FollowingIllustration />
        <Box alignItems="center" paddingHorizontal="space-24" gap="space-12">
          <Text variant="sectionTitle" textAlign="center">
            {t("Feed.FollowingFeedScreen.EmptyState.PrimaryText")}
          </Text>
          <Text variant="bodySmall" color="text-secondary" textAlign="center">
            {t("Feed.FollowingFeedScreen.EmptyState.SecondaryText")}
          </Text>
        </Box>
      </Box>
    </Box>
  );
}
