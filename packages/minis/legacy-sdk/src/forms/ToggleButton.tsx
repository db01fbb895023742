import { Box, PressableAnimated, Text, useTheme } from "@app/minis-sdk";
import type { StyleProp, ViewStyle } from "react-native";

interface ToggleButtonProps {
  label: string;
  selected: boolean;
  onPress: () => void;
  disabled?: boolean;
  /** Waits a moment, so that scrolling a list doesn't move its rows. */
  isListItem?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An answer that can be chosen, and be one of several. */
export function ToggleButton({ label, selected, disabled = false, style, ...pressable }: ToggleButtonProps) {
  const { backgroundColor, color } =
    useTheme().buttonVariants[selected && !disabled ? "primary" : "tertiary"];
  return (
    <PressableAnimated
      {...pressable}
      accessibilityRole="togglebutton"
      accessibilityLabel={label}
      aria-checked={selected}
      aria-disabled={disabled}
      disabled={disabled}
    >
      <Box
        minHeight={44}
        alignItems="center"
        justifyContent="center"
        paddingVertical="xs"
        paddingHorizontal="s"
        borderRadius="m"
        backgroundColor={backgroundColor}
        style={style}
      >
        <Text variant="buttonLarge" textAlign="center" color={disabled ? "text-placeholder" : color}>
          {label}
        </Text>
      </Box>
    </PressableAnimated>
  );
}
