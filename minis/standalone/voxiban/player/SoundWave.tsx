import { StyleSheet, View } from "react-native";
import { darkenColor, isColorDark, lightenColor, WHITE } from "./colors";

interface Props {
  isPlaying: boolean;
  /** In seconds, as the duration. */
  currentTime?: number;
  duration?: number;
  /** Of what it stands on. */
  backgroundColor?: string;
}

const bars = [
  0.4, 0.7, 1, 0.8, 0.5, 0.3, 0.5, 0.7, 1, 0.8, 0.6, 0.4, 0.7, 0.9, 0.6, 0.3, 0.5, 0.8, 1, 0.7, 0.4, 0.6, 0.9,
  0.7,
];

/** While a review plays, its bars light up from the left. */
export function SoundWave({ isPlaying, currentTime = 0, duration = 1, backgroundColor = WHITE }: Props) {
  const isDark = isColorDark(backgroundColor);
  const lit = isDark ? "rgba(255, 255, 255, 0.95)" : "rgba(50, 50, 50, 0.95)";
  const unlit = isDark ? lightenColor(backgroundColor, 0.3) : darkenColor(backgroundColor, 0.15);
  const progress = duration > 0 ? Math.min(currentTime / duration, 1) : 0;
  const lastLit = isPlaying ? Math.floor(progress * bars.length) : -1;
  return (
    <View style={styles.wave}>
      {bars.map((factor, index) => (
        <View
          key={index}
          style={[styles.bar, { height: factor * 45, backgroundColor: index <= lastLit ? lit : unlit }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  wave: { height: 50, flexDirection: "row", alignItems: "center", gap: 4, paddingLeft: 15 },
  // On narrow cards they are a little thinner.
  bar: { width: 6, flexShrink: 1, borderRadius: 3 },
});
