/*
 * Shows a label and its value as one accessible element, so that they are read out together.
 * Without a value, null and empty alike, the label stands alone.
 */
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

/** A fact. */
export function DataRow({ label, value }: { label: string; value?: string | null }) {
  // At an accessible font scale the value may wrap, where it is otherwise cut to one line.
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Box flexDirection={flexDirection} justifyContent="space-between" columnGap="space-16" accessible>
      <Text variant="bodySmall" color="text-tertiary">
        {label}
      </Text>
      {!!value && (
        <Text variant="bodyTitleSmall" numberOfLines={isAccessibleFontScale ? undefined : 1} flexShrink={1}>
          {value}
        </Text>
      )}
    </Box>
  );
}
