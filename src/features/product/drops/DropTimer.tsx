import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { DropTimerBadge } from "./DropTimerBadge";
import { DropTimerField } from "./DropTimerField";

interface Props {
  /** In seconds. */
  remainingDuration: number;
  showBadge: boolean;
}

/** The time left until a drop opens. */
export function DropTimer({ remainingDuration, showBadge }: Props) {
  const days = Math.floor(remainingDuration / 86_400);
  const hours = Math.floor(remainingDuration / 3600) % 24;
  const minutes = Math.floor(remainingDuration / 60) % 60;
  const seconds = remainingDuration % 60;
  return (
    <HStack
      accessible
      accessibilityRole="timer"
      accessibilityLabel={t("Products.Drops.Countdown.A11yText", { days, hours, minutes, seconds })}
      alignItems="center"
      justifyContent="center"
      // Large text leaves no room beside the badge.
      flexWrap="wrap"
    >
      {showBadge && (
        <Box paddingHorizontal="space-4">
          <DropTimerBadge color="purple" text={t("Products.Drops.Countdown.Badge.Drop")} />
        </Box>
      )}
      <HStack alignItems="center">
        <DropTimerField text={t("Products.Drops.Countdown.TimerDays", { days })} testID="DROP_TIMER_DAYS" />
        <Separator />
        <DropTimerField
          text={t("Products.Drops.Countdown.TimerHours", { hours })}
          testID="DROP_TIMER_HOURS"
        />
        <Separator />
        <DropTimerField
          text={t("Products.Drops.Countdown.TimerMinutes", { minutes })}
          testID="DROP_TIMER_MINUTES"
        />
        <Separator />
        <DropTimerField
          text={t("Products.Drops.Countdown.TimerSeconds", { seconds })}
          testID="DROP_TIMER_SECONDS"
        />
      </HStack>
    </HStack>
  );
}

const Separator = () => (
  <Text variant="bodySmall" fontVariant={["tabular-nums"]}>
    :
  </Text>
);
