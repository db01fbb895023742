/*
 * Draws the player's round play, pause and replay signs. Each hands its props on to one shared
 * circle and puts a white shape of its own inside, so that size, colour and extra style are
 * settled in one place. Nothing here handles a press.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";

interface Props {
  /** Default 44, as the height. */
  width?: number;
  /**
   * Goes with the width, since the corner radius is half of that: 60 by 60 gets a radius of 30 and
   * is round.
   */
  height?: number;
  color?: string;
  /**
   * Comes last in the style list, so it wins over the size and colour above.
   */
  style?: StyleProp<ViewStyle>;
}

/** The round ground of the player's signs. */
export const ButtonBase = ({
  width = 44,
  height = 44,
  color = "#333333",
  children,
  style,
}: Props & { children?: ReactNode }) => (
  <View style={[styles.base, { width, height, borderRadius: width / 2, backgroundColor: color }, style]}>
    {children}
  </View>
);

/**
 * The triangle is a box without a size: its white left border is 14 wide, and the clear borders of
 * 8 above and below cut that to a point, 16 high at its base.
 */
export const PlayButton = (props: Props) => (
  <ButtonBase {...props}>
    <View style={styles.triangle} />
  </ButtonBase>
);

export const PauseButton = (props: Props) => (
  <ButtonBase {...props}>
    <View style={styles.pause}>
      <View style={styles.bar} />
      <View style={styles.bar} />
    </View>
  </ButtonBase>
);

/**
 * The arrow is text, so font scaling is off; otherwise a large system font could push it out of
 * the circle.
 */
export const ReplayButton = (props: Props) => (
  <ButtonBase {...props}>
    <Text allowFontScaling={false} style={styles.arrow}>
      ↻
    </Text>
  </ButtonBase>
);

const styles = StyleSheet.create({
  base: { alignItems: "center", justifyContent: "center" },
  triangle: {
    width: 0,
    height: 0,
    marginLeft: 4,
    borderTopWidth: 8,
    borderBottomWidth: 8,
    borderLeftWidth: 14,
    borderTopColor: "transparent",
    borderBottomColor: "transparent",
    borderLeftColor: "#FFFFFF",
  },
  pause: { width: 14, flexDirection: "row", justifyContent: "space-between" },
  bar: { width: 5, height: 16, backgroundColor: "#FFFFFF" },
  arrow: { color: "#FFFFFF", fontSize: 24, lineHeight: 28, fontWeight: "bold" },
});
