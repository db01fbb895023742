import { type ReactNode, useRef } from "react";
import { Pressable, type PressableProps } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { BOUNCE_ANIMATION_DURATIONS, INCOMING_EASING, STANDARD_EASING } from "@/core/theme/motion";
import { playImpact } from "@/platform/haptics";
import { type PressableRole, selectedState, usePressableRole } from "@/platform/pressableRole";

const [press, ...bounce] = BOUNCE_ANIMATION_DURATIONS;
const LIST_ITEM_DELAY = 130;

export interface PressableAnimatedProps
  extends Omit<PressableProps, "children" | "disabled" | "onPress" | keyof PressableRole>,
    PressableRole {
  children?: ReactNode;
  onPress?: (children: ReactNode) => void;
  disabled?: boolean;
  /** Fades while it is pressed. Default true. */
  opacityOnPress?: boolean;
  hapticOnPress?: boolean;
  /** Gives way under the finger and springs back. Default true. */
  bounceOnPress?: boolean;
  /** Waits a moment, so that scrolling a list doesn't move its rows. */
  isListItem?: boolean;
}

/** A touchable area that answers with its whole content. */
export function PressableAnimated({
  children,
  onPress,
  disabled = false,
  opacityOnPress = true,
  hapticOnPress = false,
  bounceOnPress = true,
  isListItem = false,
  ref,
  accessible,
  accessibilityRole,
  "aria-selected": isSelected,
  ...props
}: PressableAnimatedProps) {
  const scale = useSharedValue(1);
  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
  const role = usePressableRole({ ref, accessible, accessibilityRole });

  // After a quick tap the phone tells of the finger's leaving last, which must not cut off the bounce.
  const isBouncing = useRef(false);

  const pressIn = () => {
    isBouncing.current = false;
    if (bounceOnPress) scale.set(withTiming(0.94, { duration: press, easing: INCOMING_EASING }));
    opacity.set(withTiming(opacityOnPress ? 0.2 : 1));
    if (hapticOnPress) playImpact("heavy");
  };
  const pressOut = () => {
    if (bounceOnPress && !isBouncing.current)
      scale.set(withTiming(1, { duration: press, easing: STANDARD_EASING }));
    opacity.set(withTiming(1));
  };
  const finish = () => {
    if (bounceOnPress) {
      isBouncing.current = true;
      const [over, under, rest] = bounce.map((duration) => ({ duration, easing: STANDARD_EASING }));
      scale.set(withSequence(withTiming(1.01, over), withTiming(0.99, under), withTiming(1, rest)));
    }
    onPress?.(children);
  };

  return (
    <Animated.View style={style}>
      <Pressable
        {...selectedState(accessibilityRole, isSelected)}
        {...props}
        {...role}
        disabled={disabled}
        unstable_pressDelay={isListItem ? LIST_ITEM_DELAY : undefined}
        onPressIn={pressIn}
        onPressOut={pressOut}
        onPress={finish}
      >
        {children}
      </Pressable>
    </Animated.View>
  );
}
