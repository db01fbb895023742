import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

interface Props {
  text: string;
  /** Green while the drop runs, gray after it, purple before. */
  color: "green" | "purple" | "gray";
}

export const DropTimerBadge = ({ text, color }: Props) => (
  <Box
    backgroundColor={`drops-countdown-badge-${color}`}
    borderRadius="radius-4"
    paddingHorizontal="space-4"
    paddingVertical="space-2"
    testID="DROP_TIMER_BADGE"
  >
    <Text variant="badgeBold" color="text-fixed-light" testID="DROP_TIMER_BADGE_TEXT">
      {text}
    </Text>
  </Box>
);
