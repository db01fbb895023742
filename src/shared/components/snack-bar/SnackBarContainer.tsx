import { useEffect } from "react";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { EXIT_EASING, INCOMING_EASING } from "@/core/theme/motion";
import { announce } from "@/shared/components/accessibility/announce";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { SnackBar } from "./SnackBar";
import type { SnackBarDescription } from "./snackBarDescription";

const DEFAULT_DURATION = 4000;
const HIDDEN_OFFSET = 120;
const ENTER = { duration: 300, easing: INCOMING_EASING };
const LEAVE = { duration: 200, easing: EXIT_EASING };

interface SnackBarContainerProps {
  payload: SnackBarDescription;
  /** The bar has gone: its time was over, it was swiped down or acted on. */
  onHide: () => void;
}

/** Brings a snack bar in, keeps it for its time and takes it away. */
export function SnackBarContainer({ payload, onHide }: SnackBarContainerProps) {
  const offset = useSharedValue(HIDDEN_OFFSET);
  const { send } = useActions(() => ({
    hidden: onHide,
    hide: () => offset.set(withTiming(HIDDEN_OFFSET, LEAVE, (isDone) => isDone && scheduleOnRN(send.hidden))),
  }));

  useEffect(() => {
    offset.set(withTiming(0, ENTER));
    announce([payload.title, payload.body].filter(Boolean).join(". "));
    const timer = setTimeout(send.hide, payload.duration ?? DEFAULT_DURATION);
    return () => clearTimeout(timer);
  }, [payload, offset, send]);

  const swipe = usePanGesture({
    activeOffsetY: 8,
    failOffsetY: -8,
    onUpdate: ({ translationY }) => offset.set(Math.max(0, translationY)),
    onDeactivate: ({ translationY, velocityY }) => {
      if (translationY + velocityY / 10 > 30) scheduleOnRN(send.hide);
      else offset.set(withTiming(0, ENTER));
    },
  });
  const style = useAnimatedStyle(() => ({
    opacity: 1 - offset.get() / HIDDEN_OFFSET,
    transform: [{ translateY: offset.get() }],
  }));

  return (
    <GestureDetector gesture={swipe}>
      <ReanimatedBox style={style} paddingHorizontal="space-8">
        <SnackBar {...payload} onActedOn={send.hide} />
      </ReanimatedBox>
    </GestureDetector>
  );
}
