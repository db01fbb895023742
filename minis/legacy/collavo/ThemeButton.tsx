import { iconsMap, PressableAnimated, Text } from "@app/minis-legacy-sdk";
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { customTheme } from "./theme";

const ring = {
  colors: ["rgba(126, 98, 233, 0.95)", "rgba(97, 62, 229, 0.9)", "rgba(83, 66, 151, 0.95)"],
  locations: [0, 0.4, 0.6],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 1 },
} as const;

interface Props {
  onPress: () => void;
  /** Also what screen readers say of an icon. */
  label?: string;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Default all there is. */
  width?: DimensionValue;
  height?: DimensionValue;
}

/** The mini's own button: a pill in its colours. */
export const ThemeButton = ({ onPress, label, icon, style, width = "100%", height }: Props) => (
  <PressableAnimated
    hapticOnPress
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.button, { width, height }, style]}
  >
    <LinearGradient {...ring} style={styles.ring}>
      <LinearGradient
        colors={customTheme.gradient.primary}
        start={{ x: 0, y: 0.25 }}
        end={{ x: 1, y: 0.75 }}
        style={styles.pill}
      >
        {icon ?? (label && <Text style={styles.label}>{label}</Text>)}
      </LinearGradient>
    </LinearGradient>
  </PressableAnimated>
);

export const PlusThemeButton = ({ onPress }: Pick<Props, "onPress">) => (
  <ThemeButton
    label="New board"
    icon={<iconsMap.add width={28} height={28} color="#ffffff" />}
    width={64}
    height={64}
    style={styles.round}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: { borderRadius: 999, overflow: "hidden" },
  ring: { flexGrow: 1, padding: 2, borderRadius: 999 },
  pill: { flexGrow: 1, borderRadius: 999, alignItems: "center", justifyContent: "center" },
  label: { color: "#ffffff", fontSize: 16, fontWeight: "600" },
  round: { borderRadius: 32 },
});
