import { Text, useMinisDimensions } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { CardAnimation } from "./deck/CardAnimation";
import { looks } from "./look";
import { ScreenHeader } from "./ScreenHeader";

/** Stays until the photo has been read, or the user goes back. */
export function LoadingScreen() {
  const { width } = useMinisDimensions();
  return (
    <View style={looks.page}>
      <View style={StyleSheet.absoluteFill}>
        <CardAnimation />
      </View>
      <ScreenHeader />
      <View style={styles.caption} pointerEvents="none">
        <View
          style={[styles.column, { maxWidth: Math.min(width * 0.8, 350) }]}
          accessibilityLiveRegion="polite"
        >
          <Text variant="subtitle" textAlign="center" style={looks.ink}>
            Looking at your skin
          </Text>
          <Text variant="bodySmall" textAlign="center" style={looks.soft}>
            This takes a few seconds.
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 70,
    minHeight: 120,
    alignItems: "center",
    justifyContent: "center",
  },
  column: {
    gap: 4,
    paddingVertical: 16,
    paddingHorizontal: 24,
    borderRadius: 24,
    backgroundColor: "#FFFFFF",
  },
});
