import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { FrostedGradient } from "@/shared/components/gradient/FrostedGradient";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { useTheme } from "@/shared/components/theme/theme";

const STOPS = 16;
const easeInOut = (share: number) => share * share * (3 - 2 * share);

/** From a colour to nothing, gently at both ends. */
export const fadeOf = (rgb: string, opacity = 1) =>
  Array.from(
    { length: STOPS },
    (_, index) => `rgba(${rgb}, ${opacity * (1 - easeInOut(index / (STOPS - 1)))})`,
  );
const fades = { light: fadeOf("255, 255, 255"), dark: fadeOf("10, 10, 12") };

interface Props {
  /** At least so much of it hides what is behind, in points. */
  minOpaqueHeight?: number;
}

/** Lets what scrolls under a header fade away. Fills its parent, and is opaque behind the status bar. */
export function HeaderGradient({ minOpaqueHeight = 0 }: Props) {
  const insets = useSafeAreaInsets();
  const top = Math.max(insets.top, minOpaqueHeight);
  const { type } = useTheme();
  const colors = fades[type];
  return (
    <FrostedGradient>
      <LinearGradient colors={[colors[0] ?? "", colors[0] ?? ""]} style={[styles.bar, { height: top }]} />
      <LinearGradient colors={colors} style={[StyleSheet.absoluteFill, styles.bar, { top }]} />
    </FrostedGradient>
  );
}

const styles = StyleSheet.create({
  bar: { position: "absolute", left: 0, right: 0, pointerEvents: "none" },
});
