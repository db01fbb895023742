/*
 * Draws a round white button of 48 by 48 around an icon, with a haptic tick on press and a touch
 * area 12 points larger on each side.
 */
import { Box, PressableAnimated } from "@app/minis-legacy-sdk";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

interface Props {
  /**
   * Not visible: it names the button for screen readers, as the icon says nothing to them.
   */
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** An icon. */
  children: ReactNode;
  /**
   * Applied over the button's own look but under the disabled one, so a caller's opacity can't
   * hide that it is disabled.
   */
  style?: StyleProp<ViewStyle>;
}

/** A round button on or below the canvas. */
export const CustomIconButton = ({ label, disabled = false, children, style, onPress }: Props) => (
  <PressableAnimated
    hapticOnPress
    hitSlop={12}
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
  >
    <Box
      width={48}
      height={48}
      alignItems="center"
      justifyContent="center"
      backgroundColor="backgrounds-regular"
      borderRadius="radius-max"
      style={[styles.button, style, disabled && styles.disabled]}
    >
      {children}
    </Box>
  </PressableAnimated>
);

const styles = StyleSheet.create({
  // It is as white as many boards.
  button: { boxShadow: "0 1px 6px rgba(0, 0, 0, 0.25)" },
  disabled: { opacity: 0.5 },
});
