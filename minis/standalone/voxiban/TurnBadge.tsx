/*
 * Draws a number in a small, filled circle.
 */
import { Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { colors } from "./look";

/** The place that something has among what the user has picked. */
export const TurnBadge = ({ turn }: { turn: number }) => (
  <View style={styles.badge}>
    <Text fontSize={14} lineHeight={18} fontWeight="bold" maxFontSizeMultiplier={1.3} style={styles.turn}>
      {turn}
    </Text>
  </View>
);

/**
 * The radius is half the side, which makes the circle. Text grows at most by 1.3, to a line of
 * 23.4, and so still fits into 28.
 */
const styles = StyleSheet.create({
  badge: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.plate,
  },
  turn: { color: "#FFFFFF" },
});
