import { StyleSheet, View } from "react-native";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";
import { LinearGradient, type LinearGradientProps } from "./LinearGradient";

interface GradientBackgroundProps {
  /** A token, or a colour of the server's choice. */
  backgroundColor: ColorToken | (string & {});
  overlay: Pick<LinearGradientProps, "colors" | "start" | "end" | "locations">;
}

/** Fills its parent with a colour and a gradient over it. */
export function GradientBackground({ backgroundColor, overlay }: GradientBackgroundProps) {
  const colors: Record<string, string> = useTheme().colors;
  return (
    <>
      <View
        style={[StyleSheet.absoluteFill, { backgroundColor: colors[backgroundColor] ?? backgroundColor }]}
      />
      <LinearGradient {...overlay} style={StyleSheet.absoluteFill} />
    </>
  );
}
