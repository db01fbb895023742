import { StyleSheet } from "react-native";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { usePageColor } from "../usePageColor";

/** Lets the page fade out, in its own colour, behind what floats over its end. */
export function TabBarGradient({ height }: { height: number }) {
  const color = usePageColor();
  const stops = [0, 0.85, 1].map((opacity) => color.alpha(opacity).toRgbString());
  return <LinearGradient colors={stops} style={[styles.gradient, { height }]} />;
}

const styles = StyleSheet.create({
  gradient: { position: "absolute", left: 0, right: 0, bottom: 0, pointerEvents: "none" },
});
