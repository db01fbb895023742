/*
 * Draws a rounded, dark plate with a centred text, and whatever children it is given above it.
 */
import { Text } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { colors } from "./look";

interface Props {
  text: string;
  /** Above the text. */
  children?: ReactNode;
  /**
   * Comes after the plate's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** A white text on the mini's screens. */
export const Plate = ({ text, children, style }: Props) => (
  <View style={[styles.plate, style]}>
    {children}
    <Text textAlign="center" fontSize={18} lineHeight={24} fontWeight="500" style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * The white is fixed, because the plate is equally dark in every theme.
 */
const styles = StyleSheet.create({
  plate: {
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: colors.plate,
  },
  text: { color: "#FFFFFF" },
});
