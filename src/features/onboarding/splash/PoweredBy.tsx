import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { CorvaneWordmark } from "@/shared/components/icons/logos";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";

export function PoweredBy() {
  const { flexDirection, fontScale } = useTextScaleSettings();
  const { colors } = useTheme();
  return (
    <Box
      accessible
      accessibilityRole="image"
      accessibilityLabel={t("SmartOnboarding.GetStarted.PoweredByA11yLabel")}
      flexDirection={flexDirection}
      alignItems="center"
      justifyContent="center"
      gap="space-4"
    >
      <Text variant="caption">{t("SmartOnboarding.GetStarted.PoweredBy")}</Text>
      <CorvaneWordmark width={55 * fontScale} height={12 * fontScale} color={colors.text} />
    </Box>
  );
}
