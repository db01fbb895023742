import type { AccessibilityRole } from "react-native";
import { Platform, StyleSheet } from "react-native";
import { Icon } from "../icons/Icon";
import type { IconName } from "../icons/iconsMap";
import type { ColorToken } from "../theme/colors";
import { ICON_SIZES, type IconSize } from "../theme/sizes";
import { Spacing, type SpacingToken } from "../theme/spacing";
import { BlurView } from "./BlurView";
import { Box } from "./Box";
import { Touchable } from "./Touchable";

const variants = {
  plain: { icon: "text", background: undefined },
  default: { icon: "text", background: "bg-fill-secondary" },
  overlay: { icon: "text-fixed-light", background: undefined },
  filled: { icon: "text-fixed-light", background: undefined },
} as const;

interface IconButtonProps {
  name: IconName;
  onPress?: () => void;
  /** Default "m". */
  size?: IconSize;
  /** Around the icon. Default "space-8". */
  padding?: SpacingToken;
  /** "overlay" is for pictures. */
  variant?: keyof typeof variants;
  /** Of the variant "filled". */
  backgroundColor?: ColorToken;
  disabled?: boolean;
  /** Default true. */
  autoIconAlignment?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityRole?: AccessibilityRole;
  /** Of what it switches on. */
  "aria-selected"?: boolean;
  testID?: string;
}

const TOUCH_SIZE = 44;

/**
 * A round button with one icon. Give it a label.
 *
 * @noUseSignals
 */
export function IconButton({
  name,
  size = "m",
  padding = "space-8",
  variant = "default",
  backgroundColor,
  disabled = false,
  autoIconAlignment = true,
  ...props
}: IconButtonProps) {
  const { icon, background } = variants[variant];
  const isOverlay = variant === "overlay";
  const diameter = ICON_SIZES[size] + 2 * Number(Spacing[padding]);
  return (
    <Box
      borderRadius="radius-max"
      backgroundColor={variant === "filled" ? backgroundColor : background}
      style={isOverlay && styles.overlay}
    >
      <Touchable {...props} disabled={disabled} hitSlop={Math.max(0, (TOUCH_SIZE - diameter) / 2)}>
        <Box padding={padding}>
          {isOverlay && Platform.OS === "ios" && <IconButtonOverlay />}
          <Icon name={name} size={size} color={icon} autoAlignment={autoIconAlignment} />
        </Box>
        {disabled && <DisabledOverlay />}
      </Touchable>
    </Box>
  );
}

const IconButtonOverlay = () => (
  <Box borderRadius="radius-max" overflow="hidden" style={StyleSheet.absoluteFill}>
    <BlurView blurType="light" blurAmount={5} style={StyleSheet.absoluteFill} />
  </Box>
);

const DisabledOverlay = () => (
  <Box borderRadius="radius-max" style={[StyleSheet.absoluteFill, styles.veil]} />
);

const styles = StyleSheet.create({
  overlay: { backgroundColor: "rgba(64,64,64,0.3)" },
  veil: { backgroundColor: "rgba(255, 255, 255, 0.45)" },
});
