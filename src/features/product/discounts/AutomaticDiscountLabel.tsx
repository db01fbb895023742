import { t } from "@/core/i18n/translator";
import { TextVariants } from "@/core/theme/textVariants";
import type { AutomaticDiscount } from "@/features/store/offers/automaticDiscount";
import { useAutomaticDiscountLabelProps } from "@/features/store/offers/useAutomaticDiscountLabelProps";
import { useFontScale } from "@/platform/fontScale";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { ICON_SIZES } from "@/shared/components/icons/sizes";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  discount: AutomaticDiscount;
  rezeId: string;
  hideInfoIcon?: boolean;
  textVariant?: TextVariant;
  textColorVariant?: ColorToken;
  /** "opacity" dims on every phone, and centres the line. */
  touchableVariant?: "default" | "opacity";
}

/** An automatic discount in a few words; a press tells the rest. */
export function AutomaticDiscountLabel({
  discount,
  rezeId,
  hideInfoIcon = false,
  textVariant = "captionBold",
  textColorVariant = "text",
  touchableVariant = "default",
}: Props) {
  const { onPress, iconProps } = useAutomaticDiscountLabelProps({ discount, rezeId });
  const fontScale = useFontScale();
  const firstLine = TextVariants[textVariant].lineHeight.phone * fontScale;
  const isCentred = touchableVariant === "opacity";
  return (
    <Touchable
      testID="AUTOMATIC_DISCOUNT_LABEL"
      accessibilityRole="button"
      accessibilityHint={t("AutomaticDiscountLabel.AllyTextHint")}
      feedback={isCentred ? "opacity" : undefined}
      onPress={onPress}
      style={{ alignItems: isCentred ? "center" : "flex-start" }}
    >
      <HStack gap="space-4">
        <Text
          variant={textVariant}
          color={textColorVariant}
          textAlign="center"
          flexShrink={1}
          testID="AUTOMATIC_DISCOUNT_LABEL_TEXT"
        >
          {discount.shortDescription}
        </Text>
        {!hideInfoIcon && (
          <Box style={{ top: (firstLine - ICON_SIZES[iconProps.size] - fontScale) / 2 }}>
            <Icon {...iconProps} color={textColorVariant} />
          </Box>
        )}
      </HStack>
    </Touchable>
  );
}
