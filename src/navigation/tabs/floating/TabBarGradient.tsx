import { colord } from "colord";
import { StyleSheet } from "react-native";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { useTheme } from "@/shared/components/theme/theme";

/** Lets the page fade out behind what floats over its end. */
export function TabBarGradient({ height }: { height: number }) {
  const { colors } = useTheme();
  const color = colors["bg-fill"];
  return (
    <LinearGradient
      colors={[colord(color).alpha(0).toRgbString(), color]}
      style={[styles.gradient, { height }]}
    />
  );
}

const styles = StyleSheet.create({
  gradient: { position: "absolute", left: 0, right: 0, bottom: 0, pointerEvents: "none" },
});
