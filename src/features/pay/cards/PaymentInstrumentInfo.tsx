import { Box } from "@/shared/components/box/Box";
import { Divider } from "@/shared/components/layout/Divider";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

interface Props {
  title: string;
  value: string;
  accessibilityLabel?: string;
  showDivider?: boolean;
}

/** One of a card's details. */
export function PaymentInstrumentInfo({ title, value, accessibilityLabel, showDivider = false }: Props) {
  const { isAccessibleFontScale, flexDirection } = useTextScaleSettings();
  // Stacked, the texts are as wide as they need.
  const column = (share: number) => (isAccessibleFontScale ? undefined : share);
  return (
    <>
      <Box
        accessible
        accessibilityLabel={accessibilityLabel ?? `${title}, ${value}`}
        flexDirection={flexDirection}
        paddingVertical="space-16"
      >
        <Text variant="bodyTitleSmall" flex={column(1)} marginRight="space-16">
          {title}
        </Text>
        <Text variant="bodySmall" flex={column(2)}>
          {value}
        </Text>
      </Box>
      {showDivider && <Divider variant="list_divider" />}
    </>
  );
}
