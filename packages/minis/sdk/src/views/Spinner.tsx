import { ActivityIndicator } from "react-native";
import { useTheme } from "../theme/theme";

interface SpinnerProps {
  /** Default "small". */
  size?: "small" | "large";
  /** On light ground while the theme is dark. */
  light?: boolean;
  /** On dark ground while the theme is light. */
  dark?: boolean;
}

/** @noUseSignals */
export function Spinner({ size = "small", light, dark }: SpinnerProps) {
  const { type, colors } = useTheme();
  const isInverse = type === "dark" ? light : dark;
  return (
    <ActivityIndicator
      testID="activity-indicator"
      size={size}
      color={colors[isInverse ? "text-inverse" : "text-secondary"]}
    />
  );
}
