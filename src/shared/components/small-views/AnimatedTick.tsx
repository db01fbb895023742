import { useEffect } from "react";
import Animated, { useAnimatedProps, useSharedValue, withTiming } from "react-native-reanimated";
import { Path, Rect, Svg } from "react-native-svg";
import { ANIMATION_DURATION_SHORT, INCOMING_EASING } from "@/core/theme/motion";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  checked: boolean;
  /** Points across. */
  size: number;
}

const AnimatedPath = Animated.createAnimatedComponent(Path);
const LENGTH = 15;

/** The filled inside of a checked box, with a tick that is drawn when it becomes checked. */
export function AnimatedTick({ checked, size }: Props) {
  const { colors } = useTheme();
  const drawn = useSharedValue(0);
  useEffect(() => {
    const timing = { duration: ANIMATION_DURATION_SHORT, easing: INCOMING_EASING };
    drawn.set(checked ? withTiming(1, timing) : 0);
  }, [checked, drawn]);

  const animatedProps = useAnimatedProps(() => ({ strokeDashoffset: (1 - drawn.get()) * (LENGTH + 1) }));
  return (
    <Svg width={size} height={size} viewBox="0 0 20 20" fill="none">
      {checked && (
        <>
          <Rect width={20} height={20} fill={colors["border-input-active"]} />
          <AnimatedPath
            d="M5 10.5L8.5 14L15 6.5"
            stroke={colors["text-inverse"]}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
            strokeDasharray={[LENGTH, LENGTH + 2]}
            animatedProps={animatedProps}
          />
        </>
      )}
    </Svg>
  );
}
