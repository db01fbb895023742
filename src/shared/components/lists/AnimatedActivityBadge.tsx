import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { ANIMATION_DURATION_SHORT, EXIT_EASING, INCOMING_EASING } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { ActivityBadge, type ActivityBadgeProps } from "./ActivityBadge";

const INCOMING_ANIMATION_DELAY = 250;
const GROW = { duration: ANIMATION_DURATION_SHORT, easing: INCOMING_EASING };
const SHRINK = { duration: ANIMATION_DURATION_SHORT, easing: EXIT_EASING };

interface Props extends ActivityBadgeProps {
  /** For a dot. A badge with a count shows while there is something to count. */
  show?: boolean;
}

/** A badge that grows when there is news, and shrinks away afterwards. */
export function AnimatedActivityBadge({ show = false, ...badge }: Props) {
  const isVisible = badge.count === undefined ? show : Number(badge.count) > 0;
  const scale = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  useEffect(() => {
    scale.set(isVisible ? withDelay(INCOMING_ANIMATION_DELAY, withTiming(1, GROW)) : withTiming(0, SHRINK));
  }, [isVisible, scale]);

  return (
    <ReanimatedBox
      testID="animated-badge-container"
      pointerEvents={isVisible ? "auto" : "none"}
      {...hideFromAccessibility(!isVisible)}
      style={style}
    >
      <ActivityBadge {...badge} />
    </ReanimatedBox>
  );
}
