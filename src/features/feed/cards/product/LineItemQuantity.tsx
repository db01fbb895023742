import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { type ColorToken, tovoAppLightTheme } from "@/shared/components/theme/theme";

interface Props {
  quantity?: string | number | null;
  backgroundColor?: ColorToken;
  textColor?: ColorToken;
}

/** How many of a product there are, in a pill on its picture. */
export function LineItemQuantity({ quantity, backgroundColor = "bg-fill", textColor = "text" }: Props) {
  if (!Number(quantity)) return null;
  return (
    <Box
      paddingHorizontal="space-8"
      paddingVertical="space-2"
      borderRadius="radius-max"
      borderWidth={0.5}
      backgroundColor={backgroundColor}
      // Pictures are as light in the dark theme.
      style={{ borderColor: tovoAppLightTheme.colors["border-image"] }}
    >
      <Text
        variant="badge"
        color={textColor}
        maxFontSizeMultiplier={1.5}
        accessibilityLabel={t("LineItemQuantity.AccessibilityLabel", { quantity })}
      >
        {t("LineItemQuantity.Label", { quantity })}
      </Text>
    </Box>
  );
}
