import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { STANDARD_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Text, type TextProps } from "@/shared/components/text/Text";

interface Props extends Omit<TextProps, "children"> {
  text: string;
  /** Where a new text comes from: "down", the default, is below. */
  direction?: "down" | "up";
}

const DISTANCE = 32;
const SLIDE = { duration: 300, easing: STANDARD_EASING };

/** A short text in the middle of its parent. A new one pushes the old one out. */
export function SlidingText({ text, direction = "down", ...props }: Props) {
  const [settled, setSettled] = useState(text);
  const progress = useSharedValue(0);
  const distance = direction === "down" ? DISTANCE : -DISTANCE;

  useEffect(() => {
    // By now both layers hold the same text, so nobody sees them jump back to their places.
    if (text === settled) progress.set(0);
    else progress.set(withTiming(1, SLIDE, (isDone) => isDone && scheduleOnRN(setSettled, text)));
  }, [text, settled, progress]);

  const leaving = useAnimatedStyle(
    () => ({ transform: [{ translateY: -distance * progress.get() }] }),
    [distance],
  );
  const coming = useAnimatedStyle(
    () => ({ transform: [{ translateY: distance * (1 - progress.get()) }] }),
    [distance],
  );

  if (!text) return null;
  return (
    <Box overflow="hidden" style={StyleSheet.absoluteFill}>
      <ReanimatedBox style={[styles.layer, leaving]} {...accessibilityParams("decorative element")}>
        <Text variant="badgeBold" color="text-brand" {...props}>
          {settled}
        </Text>
      </ReanimatedBox>
      <ReanimatedBox style={[styles.layer, coming]}>
        <Text variant="badgeBold" color="text-brand" {...props}>
          {text}
        </Text>
      </ReanimatedBox>
    </Box>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
