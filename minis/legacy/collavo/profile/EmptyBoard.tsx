/*
 * Draws one pressable cell with a plus sign, in the proportions of a board, and hands the press to
 * its caller.
 */
import { darkTheme, iconsMap, PressableAnimated, Text } from "@app/minis-legacy-sdk";
import { Dimensions, StyleSheet } from "react-native";
import { CANVAS_ASPECT_RATIO } from "../board";

/**
 * On a window 400 wide this gives (400 - 32 - 8) / 2 = 180. It is worked out once, when the module
 * loads, so a later change of window size doesn't reach it.
 */
const width = (Dimensions.get("window").width - 32 - 8) / 2;
// The cell is dark in both themes.
const color = darkTheme.colors["text-tertiary"];

/** Invites whoever has no board yet. */
export function EmptyBoard({ onPress }: { onPress: () => void }) {
  return (
    <PressableAnimated accessibilityRole="button" onPress={onPress} style={styles.cell}>
      <iconsMap.add width={40} height={40} color={color} />
      <Text variant="bodyLarge" textAlign="center" style={{ color }}>
        Create your first collavo
      </Text>
    </PressableAnimated>
  );
}

const styles = StyleSheet.create({
  cell: {
    width,
    alignSelf: "center",
    minHeight: width * CANVAS_ASPECT_RATIO,
    padding: 12,
    gap: 16,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: "#252525",
  },
});
