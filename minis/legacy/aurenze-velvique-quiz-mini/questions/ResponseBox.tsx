import { Text, Touchable } from "@app/minis-legacy-sdk";
import { useEffect, useState } from "react";
import { Platform, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Glass } from "../Glass";
import type { Answer } from "./content";

interface Props {
  answer: Answer;
  selected: boolean;
  onPress: () => void;
  /** For pictures that are too bright to read on where nothing is blurred. */
  increaseOpacityAndroid?: boolean;
}

const RADIUS = 16;
/** How long the outline's corners are at rest. Those of a selected answer meet. */
const CORNER = 24;

const corners: ViewStyle[] = [
  { top: 0, left: 0, borderRightWidth: 0, borderBottomWidth: 0, borderTopLeftRadius: RADIUS },
  { top: 0, right: 0, borderLeftWidth: 0, borderBottomWidth: 0, borderTopRightRadius: RADIUS },
  { bottom: 0, left: 0, borderRightWidth: 0, borderTopWidth: 0, borderBottomLeftRadius: RADIUS },
  { bottom: 0, right: 0, borderLeftWidth: 0, borderTopWidth: 0, borderBottomRightRadius: RADIUS },
];

export function ResponseBox({ answer, selected, onPress, increaseOpacityAndroid = false }: Props) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const closed = useSharedValue(0);
  useEffect(() => {
    closed.value = withTiming(selected ? 1 : 0, { duration: 250 });
  }, [selected, closed]);
  const veil = increaseOpacityAndroid && Platform.OS !== "ios" ? "rgba(0, 0, 0, 0.25)" : undefined;
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={`${answer.label}. ${answer.extraLabel}`}
      aria-checked={selected}
      onPress={onPress}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      <Glass tint={selected ? "rgba(255, 255, 255, 0.2)" : veil} style={styles.row}>
        <Text style={styles.label}>{answer.label}</Text>
        <Text variant="bodySmall" style={styles.extraLabel}>
          {answer.extraLabel}
        </Text>
      </Glass>
      <View style={styles.outline}>
        {corners.map((corner, index) => (
          <Corner key={index} {...{ corner, size, closed }} />
        ))}
      </View>
    </Touchable>
  );
}

interface CornerProps {
  corner: ViewStyle;
  /** Of the whole outline. */
  size: { width: number; height: number };
  closed: SharedValue<number>;
}

function Corner({ corner, size, closed }: CornerProps) {
  const { width, height } = size;
  const shape = useAnimatedStyle(() => {
    const grown = (whole: number) => CORNER + closed.value * (whole / 2 - CORNER);
    return { width: grown(width), height: grown(height) };
  });
  return <Animated.View style={[styles.corner, corner, shape]} />;
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 25, paddingVertical: 18, borderRadius: RADIUS },
  label: { marginLeft: 15, color: "#FFFFFF", fontWeight: "bold" },
  extraLabel: { marginLeft: 15, color: "#FFFFFF", fontWeight: "500", opacity: 0.75 },
  outline: {
    ...StyleSheet.absoluteFill,
    pointerEvents: "none",
    shadowColor: "#000000",
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 2,
  },
  corner: { position: "absolute", borderWidth: 2, borderColor: "rgba(255, 255, 255, 0.5)" },
});
