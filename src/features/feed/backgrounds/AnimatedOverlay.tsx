import { type ReactNode, useEffect, useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { FadeIn } from "react-native-reanimated";
import {
  ANIMATION_DURATION,
  ANIMATION_INTRO_DISPLAY_TIME,
  ANIMATION_SOFT_DELAY,
} from "@/features/feed/sizes/stickyFeed";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

interface AnimatedOverlayProps {
  /** The card first shows its picture and wordmark alone. */
  supportsIntro: boolean;
  scrimStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  /** A blur, which brings itself in: one that is partly transparent has no effect. */
  children?: ReactNode;
}

/** Comes over a card's picture before the card's contents do. */
export function AnimatedOverlay({
  supportsIntro,
  scrimStyle,
  backgroundColor,
  children,
}: AnimatedOverlayProps) {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const delay = supportsIntro ? ANIMATION_INTRO_DISPLAY_TIME : ANIMATION_SOFT_DELAY;
    const timer = setTimeout(() => setShown(true), delay);
    return () => clearTimeout(timer);
  }, [supportsIntro]);

  if (!isShown) return null;
  return (
    <Box borderRadius="radius-20" overflow="hidden" style={StyleSheet.absoluteFill}>
      {children}
      <ReanimatedBox entering={FadeIn.duration(ANIMATION_DURATION)} style={StyleSheet.absoluteFill}>
        <Box style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor }]} />
        <Box style={scrimStyle} />
      </ReanimatedBox>
    </Box>
  );
}

const styles = StyleSheet.create({
  // In the place of a blur: the picture still shines through.
  veil: { opacity: 0.6 },
});
