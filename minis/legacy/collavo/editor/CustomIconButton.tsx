import { Box, PressableAnimated } from "@app/minis-legacy-sdk";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

interface Props {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** An icon. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A round button on or below the canvas. */
export const CustomIconButton = ({ label, children, style, ...pressable }: Props) => (
  <PressableAnimated
    hapticOnPress
    hitSlop={12}
    accessibilityRole="button"
    accessibilityLabel={label}
    {...pressable}
  >
    <Box
      width={48}
      height={48}
      alignItems="center"
      justifyContent="center"
      backgroundColor="backgrounds-regular"
      borderRadius="radius-max"
      style={style}
    >
      {children}
    </Box>
  </PressableAnimated>
);
