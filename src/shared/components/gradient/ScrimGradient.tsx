import { StyleSheet } from "react-native";
import { LinearGradient } from "./LinearGradient";
import { convertHexToRGBA, type ScrimColors, type ScrimPreset } from "./scrimColors";

interface Props {
  /** The merchant's own. */
  colorRange?: ScrimColors;
  /** Default "BottomToTop". */
  fallbackRange?: ScrimPreset;
}

/** Darkens the picture below it, so that light contents can be read. */
export function ScrimGradient({ colorRange, fallbackRange = "BottomToTop" }: Props) {
  const colors = convertHexToRGBA(fallbackRange, colorRange);
  if (colors.length < 2) return null;
  return <LinearGradient colors={colors} style={StyleSheet.absoluteFill} testID="scrim-gradient" />;
}
