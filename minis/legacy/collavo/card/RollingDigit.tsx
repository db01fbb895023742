/*
 * Shows one character of a count and, when it changes, rolls the old one out while the new one
 * comes in. State keeps both characters, and one shared value drives both animated styles from 0
 * (the old one in place) to 1 (the new one in place).
 */
import { Text } from "@app/minis-legacy-sdk";
import { useLayoutEffect, useState } from "react";
import { StyleSheet, type TextStyle, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { TURN } from "./motion";

interface Props {
  digit: string;
  /** Whether the count grows: then the new digit comes from below. */
  isRising: boolean;
  style: TextStyle;
}

/** A digit that the next one pushes away. */
export function RollingDigit({ digit, isRising, style }: Props) {
  const [digits, setDigits] = useState({ shown: digit, leaving: digit });
  // Set during render, so that the old digit is kept as the leaving one before anything with the
  // new digit is painted.
  if (digits.shown !== digit) setDigits({ shown: digit, leaving: digits.shown });

  const roll = useSharedValue(1);
  useLayoutEffect(() => {
    // On the first render both are equal, and nothing rolls.
    if (digits.shown === digits.leaving) return;
    // The jump back to 0 comes before paint, or the new digit would flash in its final place.
    roll.set(0);
    roll.set(withTiming(1, TURN));
  }, [digits, roll]);

  // Rising from 8 to 9, the 9 goes from 100% to 0 and the 8 from 0 to -100%; falling mirrors this.
  const way = isRising ? 100 : -100;
  const coming = useAnimatedStyle(() => ({ transform: [{ translateY: `${(1 - roll.get()) * way}%` }] }));
  const leaving = useAnimatedStyle(() => ({
    opacity: 1 - roll.get(),
    transform: [{ translateY: `${-roll.get() * way}%` }],
  }));
  return (
    <View style={styles.window}>
      <Animated.View style={coming}>
        <Text variant="bodySmall" maxFontSizeMultiplier={1.5} style={style}>
          {digits.shown}
        </Text>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, leaving]}>
        <Text variant="bodySmall" maxFontSizeMultiplier={1.5} style={style}>
          {digits.leaving}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ window: { overflow: "hidden" } });
