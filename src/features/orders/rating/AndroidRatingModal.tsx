import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  /** Whose delivery it is about. */
  rezeName?: string | null;
  onRateNow: () => void;
  onGiveFeedback: () => void;
  onGetHelp: () => void;
  onDismiss: () => void;
}

/** On tablets, where it would be hard to read over the whole width. */
const MAX_WIDTH = 400;
const stars = [1, 2, 3, 4, 5];

/** The question that phones without one of their own show. */
export const AndroidRatingModal = ({ rezeName, onRateNow, onGiveFeedback, onGetHelp, onDismiss }: Props) => (
  <ScrollView bounces={false} style={{ flexGrow: 0 }}>
    <Box paddingHorizontal="space-24" paddingVertical="space-32" testID="rating-modal">
      <ElevatedBox
        shadow="navL"
        alignSelf="center"
        width="100%"
        maxWidth={MAX_WIDTH}
        padding="space-24"
        gap="space-24"
        borderRadius="radius-28"
      >
        <VStack gap="space-12" alignItems="center">
          <HStack gap="space-4">
            {stars.map((star) => (
              <Icon key={star} name="star-filled" size="xl" color="text-brand" />
            ))}
          </HStack>
          <Text variant="headerNormal" textAlign="center" accessibilityRole="header">
            {t("AppRating.Title")}
          </Text>
          <Text variant="bodySmall" color="text-secondary" textAlign="center">
            {rezeName ? t("AppRating.DescriptionWithStore", { rezeName }) : t("AppRating.Description")}
          </Text>
        </VStack>
        <VStack gap="space-8">
          <Button size="l" text={t("AppRating.RateNow")} onPress={onRateNow} />
          <Button size="l" variant="tertiary" text={t("AppRating.GiveFeedback")} onPress={onGiveFeedback} />
          <Button size="l" variant="tertiary" text={t("AppRating.GetHelp")} onPress={onGetHelp} />
          <Button size="l" variant="borderless" text={t("AppRating.NotNow")} onPress={onDismiss} />
        </VStack>
      </ElevatedBox>
    </Box>
  </ScrollView>
);
