/*
 * Draws a round button that grows into a card of options. The boolean isOpen decides what is
 * mounted, and a progress between 0 and 1 follows it, setting the card's size, its corners and the
 * opacity of the options. The contents change at once but the size takes 260 ms, so the card clips
 * whatever doesn't fit yet. The backdrop, the close button and each option close it again.
 */
import { Icon, type IconName, Text, Touchable, useMinisDimensions } from "@app/minis-sdk";
import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { colors, looks } from "./look";

interface Option {
  icon: IconName;
  title: string;
  subtitle: string;
  onPress: () => void;
}

/**
 * Titles serve as React keys, so no two options of a menu may share one.
 */
interface Props {
  title: string;
  options: readonly Option[];
}

const BUTTON_SIZE = 60;
const HEADER_HEIGHT = 56;
const ROW_HEIGHT = 70;
const GAP = 8;
const MARGIN = 16;
const MAX_WIDTH = 420;

/** A round button that grows into a menu. */
export function ExpandableMenu({ title, options }: Props) {
  const [isOpen, setOpen] = useState(false);
  const { width: screenWidth } = useMinisDimensions();
  // A screen 390 wide gives 358; one 1000 wide would give 968 and is held at 420.
  const width = Math.min(screenWidth - 2 * MARGIN, MAX_WIDTH);
  // Must equal what the open card really contains, as the card clips the rest. Two options give 56
  // + 2 × 78 + 8 = 220: padding 8, header 48, gap 8, row 70, gap 8, row 70, padding 8.
  const height = HEADER_HEIGHT + options.length * (ROW_HEIGHT + GAP) + GAP;

  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(isOpen ? 1 : 0, { duration: 260 }));
  }, [isOpen, progress]);
  // The 30 is half of BUTTON_SIZE, so the closed card is a circle. Halfway to a width of 358 and a
  // height of 220, the card is 209 by 140 with a radius of 25.
  const size = useAnimatedStyle(() => ({
    width: interpolate(progress.get(), [0, 1], [BUTTON_SIZE, width]),
    height: interpolate(progress.get(), [0, 1], [BUTTON_SIZE, height]),
    borderRadius: interpolate(progress.get(), [0, 1], [30, 20]),
  }));
  // The options start to show once the card is half grown; at 0.75 their opacity is 0.5. They are
  // laid out at the final width from the start, so the text doesn't wrap anew as the card grows.
  // On closing they are unmounted at once, without a fade.
  const entrance = useAnimatedStyle(() => ({ opacity: interpolate(progress.get(), [0.5, 1], [0, 1]) }));

  return (
    <>
      {isOpen && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
          onPress={() => setOpen(false)}
        />
      )}
      <View style={styles.place} pointerEvents="box-none">
        <Animated.View style={[styles.card, size]}>
          {isOpen ? (
            <Animated.View style={[{ width, padding: GAP, gap: GAP }, entrance]}>
              <View style={styles.header}>
                <View style={styles.side} />
                <Text
                  accessibilityRole="header"
                  variant="bodyLargeBold"
                  textAlign="center"
                  numberOfLines={1}
                  maxFontSizeMultiplier={1.4}
                  flex={1}
                  style={looks.white}
                >
                  {title}
                </Text>
                <Touchable
                  accessibilityRole="button"
                  accessibilityLabel="Close"
                  hitSlop={10}
                  onPress={() => setOpen(false)}
                  style={styles.side}
                >
                  <Icon name="close" color="text-fixed-light" />
                </Touchable>
              </View>
              {options.map((option) => (
                <OptionRow
                  key={option.title}
                  {...option}
                  onPress={() => {
                    // Closes first, so the menu is already on its way back to a button when the
                    // option's own action begins.
                    setOpen(false);
                    option.onPress();
                  }}
                />
              ))}
            </Animated.View>
          ) : (
            <Touchable accessibilityRole="button" accessibilityLabel={title} onPress={() => setOpen(true)}>
              <LinearGradient colors={["#8E6BFF", "#FF7A9C"]} style={styles.button}>
                <Icon name="add" color="text-fixed-light" />
              </LinearGradient>
            </Touchable>
          )}
        </Animated.View>
      </View>
    </>
  );
}

/**
 * The row's height is fixed, so each text keeps to one line and its scaling is capped: at most 1.4
 * × (22 + 16) = 53.2 of the 70 points.
 */
const OptionRow = ({ icon, title, subtitle, onPress }: Option) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.row}>
    <View style={styles.icon}>
      <Icon name={icon} size="s" color="text-fixed-light" />
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={1} maxFontSizeMultiplier={1.4} fontSize={16} lineHeight={22} style={looks.white}>
        {title}
      </Text>
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1.4}
        fontSize={12}
        lineHeight={16}
        style={styles.subtitle}
      >
        {subtitle}
      </Text>
    </View>
  </Touchable>
);

/**
 * The place keeps the button's height even when the card is open, so nothing around it moves. The
 * header gives up one GAP because the card's top padding already supplies it, and an empty side
 * opposite the close button keeps the title centred.
 */
const styles = StyleSheet.create({
  backdrop: { zIndex: 1, backgroundColor: "rgba(0, 0, 0, 0.4)" },
  // Grows upwards, over what is above it.
  place: { zIndex: 2, height: BUTTON_SIZE, alignItems: "center", justifyContent: "flex-end" },
  card: { overflow: "hidden", backgroundColor: colors.card },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: 30,
    alignItems: "center",
    justifyContent: "center",
  },
  header: { height: HEADER_HEIGHT - GAP, flexDirection: "row", alignItems: "center", paddingHorizontal: 8 },
  side: { width: 24, height: 24 },
  row: {
    height: ROW_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.row,
  },
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(255, 255, 255, 0.14)",
  },
  texts: { flex: 1 },
  subtitle: { color: "#BDBDBD" },
});
