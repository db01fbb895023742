/*
 * Draws the mini's wide, rounded button from the theme's button colours, with an optional glow,
 * and offers a ready-made "Get started" version of it.
 */
import { PressableAnimated, Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { miniTheme } from "./theme";

interface Props {
  label: string;
  onPress: () => void;
  /** The one that most will press. */
  isGlowing?: boolean;
}

const { button } = miniTheme.colors;

/** As wide as its parent. */
export const PillButton = ({ label, onPress, isGlowing = false }: Props) => (
  <PressableAnimated onPress={onPress}>
    <View style={[styles.pill, isGlowing && styles.glow]}>
      <Text variant="buttonLarge" fontWeight="500" textAlign="center" style={styles.label}>
        {label}
      </Text>
    </View>
  </PressableAnimated>
);

/**
 * Takes only onPress, so label and glow are the same wherever it is used.
 */
export const GettingStartButton = ({ onPress }: Pick<Props, "onPress">) => (
  <PillButton label="Get started" isGlowing onPress={onPress} />
);

/**
 * The minHeight lets a label of larger text stretch the pill. Without an offset the glow spreads
 * evenly to all sides; elevation is what gives Android its shadow.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 56,
    paddingHorizontal: 24,
    paddingVertical: 12,
    justifyContent: "center",
    borderRadius: 999,
    borderWidth: 1,
    borderColor: button.border,
    backgroundColor: button.background,
  },
  glow: {
    shadowColor: button.shadow,
    shadowOpacity: 0.5,
    shadowRadius: 4,
    shadowOffset: { width: 0, height: 0 },
    elevation: 5,
  },
  label: { color: button.text, fontSize: 16 },
});
