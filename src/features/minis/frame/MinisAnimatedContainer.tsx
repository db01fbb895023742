/*
 * Slides a mini in when it mounts and out again once the context says it is closing. One shared
 * value between 0 and 1 drives both containers: the usual one moves and scales, the one for
 * reduced motion only fades. Nothing here unmounts the mini; the parent hears through
 * onCloseAnimationEnd that the way out has ended.
 */
import { type ReactNode, useEffect } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import Animated, {
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { EXIT_EASING, INCOMING_EASING } from "@/core/theme/motion";
import { useTheme } from "@/shared/components/theme/theme";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

interface Props {
  /** Also when the animation was cut short. */
  onCloseAnimationEnd: () => void;
  children: ReactNode;
}

/** Brings the mini up over the page, and takes it away again once it is to close. */
export const MinisAnimatedContainer = (props: Props) =>
  useReducedMotion() ? <MinisFadeInOutContainer {...props} /> : <MinisScaleInOutContainer {...props} />;

function MinisScaleInOutContainer({ onCloseAnimationEnd, children }: Props) {
  const { height } = useWindowDimensions();
  const radius = useTheme().borderRadii["radius-20"];
  const presence = usePresence(onCloseAnimationEnd);
  const style = useAnimatedStyle(() => {
    const scale = presence.get();
    // The upper corners are round until the mini nearly fills the window: full radius up to a
    // scale of 0.9, half of it at 0.95, none at 1.
    const corner = interpolate(scale, [0.9, 1], [radius, 0], "clamp");
    // At 0.5 in a window 800 high, the view sits 400 lower at half its size.
    return {
      borderTopLeftRadius: corner,
      borderTopRightRadius: corner,
      transform: [{ translateY: (1 - scale) * height }, { scale }],
    };
  }, [height, radius]);
  return <Animated.View style={[styles.container, style]}>{children}</Animated.View>;
}

function MinisFadeInOutContainer({ onCloseAnimationEnd, children }: Props) {
  const presence = usePresence(onCloseAnimationEnd);
  const style = useAnimatedStyle(() => ({ opacity: presence.get() }));
  return <Animated.View style={[styles.container, style]}>{children}</Animated.View>;
}

/** From 0 to 1 when the mini opens, and back when it closes. */
function usePresence(onCloseAnimationEnd: () => void) {
  const { isMiniAppClosing } = useMiniAppContext(true);
  const presence = useSharedValue(0);
  // A new onCloseAnimationEnd runs this again and restarts the timing, so callers should pass a
  // stable one.
  useEffect(() => {
    // Who wants no motion still gets a fade.
    const animation = { duration: 250, reduceMotion: ReduceMotion.Never };
    if (isMiniAppClosing) {
      // The callback runs on the UI thread, hence the hop to the JS thread for the parent's
      // function.
      presence.set(
        withTiming(0, { ...animation, easing: EXIT_EASING }, () => scheduleOnRN(onCloseAnimationEnd)),
      );
    } else presence.set(withTiming(1, { ...animation, easing: INCOMING_EASING }));
  }, [isMiniAppClosing, presence, onCloseAnimationEnd]);
  return presence;
}

const styles = StyleSheet.create({ container: { flex: 1, overflow: "hidden" } });
