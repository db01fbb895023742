import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  title: string;
  onThumbsDown: () => void;
  onThumbsUp: () => void;
}

/** Asks whether something was good. */
export const FeedbackSurveyCard = ({ title, onThumbsDown, onThumbsUp }: Props) => (
  <VStack gap="space-12" alignItems="center">
    <Text variant="bodyTitleLarge" textAlign="center">
      {title}
    </Text>
    <HStack gap="space-8">
      <Box flex={1}>
        <Button
          variant="tertiary"
          icon={<Icon name="thumbs-down" size="m" />}
          accessibilityLabel={t("DiscoverySearch.QualitySurvey.ThumbsDownA11yLabel")}
          testID="THUMBS_DOWN"
          onPress={onThumbsDown}
        />
      </Box>
      <Box flex={1}>
        <Button
          variant="tertiary"
          icon={<Icon name="thumbs-up" size="m" />}
          accessibilityLabel={t("DiscoverySearch.QualitySurvey.ThumbsUpA11yLabel")}
          testID="THUMBS_UP"
          onPress={onThumbsUp}
        />
      </Box>
    </HStack>
  </VStack>
);
