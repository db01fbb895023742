import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

interface Props {
  label: string;
  value?: string;
  /** "warning" stands out in the critical colour. */
  variant?: "normal" | "warning";
}

export function PasskeyDataRow({ label, value, variant = "normal" }: Props) {
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  const isWarning = variant !== "normal";
  return (
    <Box
      flexDirection={flexDirection}
      justifyContent="space-between"
      gap={isAccessibleFontScale ? "space-2" : "space-12"}
      accessible
    >
      <Text color="text-secondary">{label}</Text>
      <Box flexDirection="row" alignItems="center" gap="space-4" flexShrink={1}>
        <Text color={isWarning ? "text-critical" : "text"} flexShrink={1}>
          {value || "-"}
        </Text>
        {isWarning && <Icon name="exclamation-circle" size="s" color="text-critical" />}
      </Box>
    </Box>
  );
}
