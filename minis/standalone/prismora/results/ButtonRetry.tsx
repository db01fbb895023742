/*
 * A dark, half-transparent round button that shows only an icon, so its accessibility label is
 * what names it; the parent decides what a press does.
 */
import { Icon, PressableAnimated } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";

/** Starts over with another photo. */
export const ButtonRetry = ({ onPress }: { onPress: () => void }) => (
  <PressableAnimated accessibilityLabel="Try another photo" onPress={onPress}>
    <View style={styles.circle}>
      <Icon name="refresh" size="m" color="text-fixed-light" style={styles.icon} />
    </View>
  </PressableAnimated>
);

/**
 * The radius is half of the 44-point side, which makes the square a circle.
 */
const styles = StyleSheet.create({
  circle: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  icon: { transform: [{ rotate: "180deg" }] },
});
