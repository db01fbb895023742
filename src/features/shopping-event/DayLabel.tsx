import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { getFormattedDayAndTime } from "./countdown";
import { TimerBackdropView } from "./TimerBackdrop";

type DayLabelProps = { isCompact?: boolean; maxFontSizeMultiplier?: number } & (
  | { end: string; text?: undefined }
  | { text: string; end?: undefined }
);

/** The day on which the event ends, or its own words about that. */
export const DayLabel = ({ end, text, isCompact = false, maxFontSizeMultiplier }: DayLabelProps) => (
  <HStack
    alignItems="center"
    gap="space-4"
    paddingHorizontal="space-8"
    paddingVertical="space-4"
    borderRadius="radius-8"
    backgroundColor="bg-overlay-fixed-icon"
    overflow="hidden"
  >
    <TimerBackdropView kind="blur" />
    <Icon name="clock" size="m" color="text-fixed-light" />
    <Text
      variant={isCompact ? "caption" : "bodyTitleSmall"}
      color="text-fixed-light"
      flexShrink={1}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
    >
      {text ?? endText(end, isCompact)}
    </Text>
  </HStack>
);

function endText(end: string, isCompact: boolean) {
  const { day, time } = getFormattedDayAndTime(end);
  return isCompact
    ? t("ShoppingEvents.DayLabels.Short", { day })
    : t("ShoppingEvents.DayLabels.Long", { day, time });
}
