import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { STANDARD_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";

const BAR_HEIGHT = 4;
const BORDER_RADIUS = 2;
const ANIMATION_DELAY = 150;
const ANIMATION_DURATION = 750;

const colors = { default: "bg-fill-inverse", "tovo-cash": TOVO_CASH_COLORS.progressBar } as const;

interface Props {
  /** From 0 to 1. */
  progress: number;
  /** Where the bar starts from with `withAnimation`; default 0. */
  initialProgress?: number;
  withAnimation?: boolean;
  /** Milliseconds. */
  animationDelay?: number;
  variant?: keyof typeof colors;
  accessibilityLabel?: string;
}

const fraction = (progress: number) => Math.min(Math.max(progress || 0, 0), 1);

export function ProgressBar({
  progress,
  initialProgress = 0,
  withAnimation = false,
  animationDelay = ANIMATION_DELAY,
  variant = "default",
  accessibilityLabel,
}: Props) {
  const target = fraction(progress);
  const shown = useSharedValue(withAnimation ? fraction(initialProgress) : target);
  useEffect(() => {
    const timing = { duration: ANIMATION_DURATION, easing: STANDARD_EASING };
    shown.set(withAnimation ? withDelay(animationDelay, withTiming(target, timing)) : target);
  }, [shown, target, withAnimation, animationDelay]);

  const filled = useAnimatedStyle(() => ({ width: `${100 * shown.get()}%` }));
  const height = useAccessibleSize(BAR_HEIGHT, 2);
  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * target)}
      backgroundColor="bg-fill-tertiary"
      height={height}
      style={{ borderRadius: BORDER_RADIUS }}
    >
      <ReanimatedBox
        backgroundColor={colors[variant]}
        height={height}
        style={[{ borderRadius: BORDER_RADIUS }, filled]}
      />
    </Box>
  );
}
