import { getCountdown } from "@/features/shopping-event/countdown";
import { useCountdown } from "@/features/shopping-event/useCountdown";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  toDate: string;
  testId: string;
}

/** The hours, minutes and seconds that are left until then. */
export function EventCountdown({ toDate, testId }: Props) {
  const { a11yText, countdownComponents } = useCountdown(toDate);
  return (
    <HStack
      accessible
      accessibilityRole="timer"
      accessibilityLabel={a11yText}
      alignItems="center"
      gap="space-4"
      paddingHorizontal="space-6"
      paddingVertical="space-2"
      borderRadius="radius-6"
      backgroundColor="bg-fill-brand"
      testID={testId}
    >
      <Icon name="clock" size="m" color="text-fixed-light" />
      <HStack gap="space-4">
        {Object.entries(getCountdown(countdownComponents)).map(([unit, text]) => (
          <Text key={unit} variant="bodyTitleSmall" color="text-fixed-light" fontVariant={["tabular-nums"]}>
            {text}
          </Text>
        ))}
      </HStack>
    </HStack>
  );
}
