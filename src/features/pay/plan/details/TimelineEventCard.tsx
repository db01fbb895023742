import { InstallmentIconType } from "@/features/pay/plan/installmentMessages";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

const looks = {
  red: {
    marker: "bg-fill-critical",
    primary: "text-critical",
    secondary: "text-critical",
    amount: "text-critical",
  },
  past: {
    marker: "bg-fill-brand",
    primary: "text-secondary",
    secondary: "text-tertiary",
    amount: "text-tertiary",
  },
  default: { marker: "text-tertiary", primary: "text", secondary: "text-tertiary", amount: "text" },
} as const;

interface Props {
  eventType?: InstallmentIconType;
  primaryText: string;
  secondaryText?: string;
  formattedAmount?: string;
  past: boolean;
  /** The first event, and the last one. */
  leading: boolean;
  trailing: boolean;
}

/** Something that happened to a plan, or is to happen, on the line of all that does. */
export function TimelineEventCard({
  eventType,
  primaryText,
  secondaryText,
  formattedAmount,
  past,
  leading,
  trailing,
}: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const look = looks[eventType === InstallmentIconType.Error ? "red" : past ? "past" : "default"];
  const variant = past ? "bodySmall" : "bodyTitleSmall";
  const amount = !!formattedAmount && (
    <Text variant={variant} color={look.amount}>
      {eventType === InstallmentIconType.Warning ? `(${formattedAmount})` : formattedAmount}
    </Text>
  );
  return (
    <HStack accessible alignItems="center" minHeight={68} testID="installments-event">
      <Box alignSelf="stretch" alignItems="center" marginRight="space-16">
        <Connector isHidden={leading} />
        <Box width={13} height={13} borderRadius="radius-4" backgroundColor={look.marker} />
        <Connector isHidden={trailing} />
      </Box>
      <VStack flex={1} paddingVertical="space-8" marginRight="space-8">
        <Text variant={variant} color={look.primary}>
          {primaryText}
        </Text>
        {!!secondaryText && (
          <Text variant="caption" color={look.secondary}>
            {secondaryText}
          </Text>
        )}
        {isAccessibleFontScale && amount}
      </VStack>
      {!isAccessibleFontScale && amount}
    </HStack>
  );
}

/** Longer beside texts of several lines. */
const Connector = ({ isHidden }: { isHidden: boolean }) => (
  <Box flexGrow={1} minHeight={28} width={1} backgroundColor={isHidden ? "transparent" : "border"} />
);
