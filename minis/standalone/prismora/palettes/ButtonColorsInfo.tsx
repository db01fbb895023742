/*
 * Draws a dark pill with a theme's name and its first three colours as overlapping dots; pressing
 * it is left to the caller.
 */
import { PressableAnimated, Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import type { ColorContent } from "./content";

interface Props {
  onPress: () => void;
  info: ColorContent["info"];
}

/**
 * Three dots, each starting 9 after the last, take 19 + 9 + 9 = 37 across.
 */
const DOT = 19;
/** From one dot to the next. */
const STEP = 9;

/**
 * Fewer than three colours simply give fewer dots. Names serve as keys, so they must differ within
 * a palette.
 */
export const ButtonColorsInfo = ({ onPress, info: { themeName, colorPalettes } }: Props) => (
  <PressableAnimated accessibilityLabel={`About ${themeName}`} onPress={onPress}>
    <View style={styles.pill}>
      <View style={styles.dots}>
        {colorPalettes.slice(0, 3).map(({ name, hex }, index) => (
          <View key={name} style={[styles.dot, index > 0 && styles.next, { backgroundColor: hex }]} />
        ))}
      </View>
      <Text variant="label" fontWeight="600" color="text-fixed-light" flexShrink={1}>
        {themeName}
      </Text>
    </View>
  </PressableAnimated>
);

/**
 * The margin of 9 - 19 = -10 pulls each dot over the one before; the first goes without it.
 */
const styles = StyleSheet.create({
  // Large text makes it larger.
  pill: {
    minWidth: 167,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 999,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  dots: { flexDirection: "row" },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  next: { marginLeft: STEP - DOT },
});
