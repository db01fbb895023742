import { BlurView } from "expo-blur";
import { Platform, StyleSheet } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { ICON_SIZES, type IconSize } from "@/shared/components/icons/sizes";
import { HIT_SLOP_16 } from "@/shared/components/layout/metrics";
import { BorderRadii } from "@/shared/components/theme/sizes";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface SheetCloseButtonProps {
  onClose: () => void;
  /** Points; default 24. */
  touchDiameter?: number;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** "overlay" stands on pictures. */
  variant?: keyof typeof variants;
  /** Blurs what lies behind, on iOS. */
  blur?: boolean;
  iconSize?: IconSize;
  testID?: string;
}

const variants = {
  default: { background: "bg-fill-placeholder", icon: "text-tertiary" },
  overlay: { background: "bg-overlay-fixed-icon", icon: "text-fixed-light" },
  "overlay-light": { background: "bg-overlay-fixed-light-40", icon: "text-secondary" },
} as const;

export function SheetCloseButton({
  onClose,
  touchDiameter = ICON_SIZES.xl,
  accessibilityLabel = t("Modals.CloseButtonA11yLabel"),
  accessibilityHint,
  variant = "default",
  blur = false,
  iconSize = "s",
  testID,
}: SheetCloseButtonProps) {
  const { background, icon } = variants[variant];
  return (
    <Touchable
      borderless
      hitSlop={HIT_SLOP_16}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      testID={testID}
      // The ring around what has the focus follows it.
      style={{ borderRadius: BorderRadii["radius-max"] }}
      onPress={() => onClose()}
    >
      <Box
        width={touchDiameter}
        height={touchDiameter}
        padding="space-4"
        alignItems="center"
        justifyContent="center"
        overflow="hidden"
        borderRadius="radius-max"
        backgroundColor={background}
      >
        {blur && Platform.OS === "ios" && (
          <BlurView tint="light" intensity={20} style={StyleSheet.absoluteFill} />
        )}
        <Icon name="cross-bold" size={iconSize} color={icon} />
      </Box>
    </Touchable>
  );
}
