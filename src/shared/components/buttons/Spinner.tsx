import { ActivityIndicator } from "react-native";

interface Props {
  size?: "s" | "m" | "l" | "xl";
  /** Takes the place of `size`. */
  sizeInPixels?: number;
  color?: string;
}

// TODO(buttons): the platform's spinner stands in for the app's own.
export const TovoSpinner = ({ sizeInPixels = 24, color }: Props) => (
  <ActivityIndicator testID="TovoSpinner" size={sizeInPixels} color={color} />
);
