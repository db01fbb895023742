import { BlurView } from "expo-blur";
import {
  type GlassStyle,
  GlassView,
  isGlassEffectAPIAvailable,
  isLiquidGlassAvailable,
} from "expo-glass-effect";
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { useTheme } from "@/shared/components/theme/theme";

/** Early versions of the system have the views, but not what draws them. */
export const isLiquidGlassSupported =
  Platform.OS === "ios" && isLiquidGlassAvailable() && isGlassEffectAPIAvailable();

interface GlassBoxProps {
  /** Points; default 0. */
  borderRadius?: number;
  /** Default "regular". */
  glassStyle?: GlassStyle;
  /** The glass answers touches. */
  interactive?: boolean;
  glassTintColor?: string;
  /** Where there is no glass. Default: clear over the blur on iOS, else the theme's fill. */
  nonGlassTintColor?: string;
  /** Of the glass alone. */
  style?: StyleProp<ViewStyle>;
}

/** A translucent backdrop that fills its parent: the system's liquid glass, or the nearest thing to it. */
export function GlassBox({
  borderRadius = 0,
  glassStyle = "regular",
  interactive = false,
  glassTintColor,
  nonGlassTintColor,
  style,
}: GlassBoxProps) {
  const { type, colors } = useTheme();

  if (isLiquidGlassSupported) {
    const tint = type === "dark" ? "rgba(0, 0, 0, .2)" : "rgba(255, 255, 255, 0.1)";
    return (
      <GlassView
        glassEffectStyle={glassStyle}
        isInteractive={interactive}
        colorScheme={type}
        tintColor={glassTintColor ?? tint}
        style={[StyleSheet.absoluteFill, { borderRadius }, style]}
      />
    );
  }

  const isBlurred = Platform.OS === "ios";
  const fill = nonGlassTintColor ?? (isBlurred ? "transparent" : colors["bg-fill"]);
  return (
    <Box overflow="hidden" style={[StyleSheet.absoluteFill, { borderRadius }]}>
      {isBlurred && <BlurView tint={type} intensity={20} style={StyleSheet.absoluteFill} />}
      <Box style={[StyleSheet.absoluteFill, { backgroundColor: fill }]} />
      <Box borderColor="bg-overlay-fixed-light-75" style={[styles.edge, styles.lit, { borderRadius }]} />
      <Box borderColor="bg-overlay-fixed-light-40" style={[styles.edge, styles.shaded, { borderRadius }]} />
    </Box>
  );
}

// The edges' other sides lie outside the box, which clips them.
const styles = StyleSheet.create({
  edge: { position: "absolute", borderWidth: 1, pointerEvents: "none" },
  lit: { left: 0, top: 0, right: -4, bottom: -1, opacity: 0.5 },
  shaded: { left: -5, top: -1, right: 0, bottom: 0, opacity: 0.2 },
});
