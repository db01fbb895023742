import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { SurveyTitle } from "./SurveyTitle";

interface Props {
  onThumbsDown: () => void;
  onThumbsUp: () => void;
}

/** The question whether tracking works for the user. */
export const RatingSheet = ({ onThumbsDown, onThumbsUp }: Props) => (
  <VStack gap="space-24" paddingHorizontal="screen-margin" alignItems="center" marginTop="-space-24">
    <SurveyTitle>{t("OrderTrackingCSAT.RatingSheet.Title")}</SurveyTitle>
    <HStack width="100%" gap="space-12">
      <RatingButton
        icon="thumbs-down"
        accessibilityLabel={t("OrderTrackingCSAT.RatingSheet.ThumbsDownButton.A11yLabel")}
        onPress={onThumbsDown}
      />
      <RatingButton
        icon="thumbs-up"
        accessibilityLabel={t("OrderTrackingCSAT.RatingSheet.ThumbsUpButton.A11yLabel")}
        onPress={onThumbsUp}
      />
    </HStack>
    <Text variant="caption" color="text-tertiary" textAlign="center">
      {t("OrderTrackingCSAT.RatingSheet.Footer")}
    </Text>
  </VStack>
);

interface ButtonProps {
  icon: IconName;
  accessibilityLabel: string;
  onPress: () => void;
}

const RatingButton = ({ icon, ...button }: ButtonProps) => (
  <Button
    {...button}
    size="l"
    variant="tertiary"
    icon={<Icon name={icon} size="l" color="text" />}
    containerStyle={{ flex: 1 }}
  />
);
