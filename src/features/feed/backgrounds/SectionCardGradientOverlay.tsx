import { StyleSheet, View } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { DEFAULT_OVERLAY_COLOR, getFormattedHexColor } from "./overlayColors";

type GradientDirection = "verticalTopDown" | "verticalWrapped";

interface SectionCardGradientOverlayProps {
  /** "verticalTopDown" darkens the top, "verticalWrapped" covers the picture's lower part. */
  gradientDirection: GradientDirection;
  dominantColor?: string | null;
  overlayColor?: string | null;
}

const GRADIENT_LOCATIONS = { verticalTopDown: [0, 0.5], verticalWrapped: [0, 0.7, 1] };

/** Between a card's picture and its texts, so that they can be read. */
export function SectionCardGradientOverlay({
  gradientDirection,
  dominantColor,
  overlayColor,
}: SectionCardGradientOverlayProps) {
  const baseColor = overlayColor ?? DEFAULT_OVERLAY_COLOR;
  const hex = getFormattedHexColor(dominantColor ?? baseColor);
  const colors = gradientDirection === "verticalWrapped" ? [`${hex}80`, hex, hex] : [baseColor, `${hex}00`];
  return (
    <Box borderRadius="radius-20" overflow="hidden" style={StyleSheet.absoluteFill}>
      <LinearGradient
        colors={colors}
        locations={GRADIENT_LOCATIONS[gradientDirection]}
        style={styles.gradient}
      />
      <View style={[StyleSheet.absoluteFill, { backgroundColor: baseColor }]} />
    </Box>
  );
}

const styles = StyleSheet.create({
  // Otherwise rounding can leave a line of the picture.
  gradient: { ...StyleSheet.absoluteFill, bottom: -1 },
});
