import { useEffect, useRef } from "react";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { useActions, useMountedRef } from "@/core/state/hooks";
import { EXIT_SPRING } from "@/core/theme/swipeAway";
import { floatingTabBarHeight } from "@/navigation/tabs/BottomTabBarContext";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useKeyboardOffset } from "@/shared/components/keyboard/useKeyboardOffset";
import { ToastView } from "@/shared/components/toast/ToastView";
import {
  CTA_TOAST_DURATION,
  DEFAULT_TOAST_DURATION,
  TOAST_TIMING_CONFIG,
} from "@/shared/components/toast/timing";
import type { ToastDescription } from "@/shared/components/toast/toastDescription";

export type ShownToast = Exclude<ToastDescription, { type: "hide" }>;

interface Props {
  toast: ShownToast;
  isAskedToHide: boolean;
  onHidden: () => void;
}

/** Between the toast and what stands at the bottom of the screen. */
const GAP = 16;
/** So far below its place a toast begins its way up. */
const RISE = 32;

/** Brings one toast in, keeps it for its time and takes it away, or lets the user swipe it down. */
export function Toast({ toast, isAskedToHide, onHidden }: Props) {
  const { bottom } = useSafeAreaInsets();
  const keyboardOffset = useKeyboardOffset();
  const bottomMargin = Math.max(bottom, floatingTabBarHeight.value) + GAP;
  /** 0 is hidden, 1 shown. */
  const visibility = useSharedValue(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isMounted = useMountedRef();

  const { send } = useActions(() => ({
    show() {
      visibility.set(withTiming(1, TOAST_TIMING_CONFIG));
      const { duration = toast.ctaText ? CTA_TOAST_DURATION : DEFAULT_TOAST_DURATION } = toast;
      if (duration !== "persist") timer.current = setTimeout(send.hide, duration);
    },
    hold: () => clearTimeout(timer.current),
    hide() {
      clearTimeout(timer.current);
      visibility.set(withTiming(0, TOAST_TIMING_CONFIG, (isDone) => isDone && scheduleOnRN(send.hidden)));
    },
    hidden() {
      // Another toast may have taken its place while this was on its way here.
      if (isMounted.current) onHidden();
    },
  }));

  useEffect(() => {
    send.show();
    return send.hold;
  }, [send]);
  useEffect(() => {
    if (isAskedToHide) send.hide();
  }, [isAskedToHide, send]);
  // Whoever waits for the end of their toast hears of it also when another one takes its place.
  useEffect(() => () => toast.onToastHidden?.(), [toast]);

  const swipe = usePanGesture({
    activeOffsetY: 8,
    failOffsetY: -8,
    onActivate: () => scheduleOnRN(send.hold),
    onUpdate: ({ translationY }) => visibility.set(1 - Math.max(0, translationY) / bottomMargin),
    onDeactivate: ({ translationY, canceled }) => {
      if (canceled || translationY <= 0) scheduleOnRN(send.show);
      else visibility.set(withSpring(0, EXIT_SPRING, () => scheduleOnRN(send.hidden)));
    },
  });

  const style = useAnimatedStyle(() => {
    const shown = Math.max(0, visibility.get());
    const lift = Math.min(0, keyboardOffset.get() + bottomMargin - GAP);
    return {
      opacity: shown,
      transform: [{ translateY: lift + interpolate(shown, [0, 1], [RISE, 0]) }, { scale: shown }],
    };
  });

  return (
    <GestureDetector gesture={swipe}>
      <ReanimatedBox
        position="absolute"
        bottom={bottomMargin}
        left={GAP}
        right={GAP}
        pointerEvents="box-none"
        style={style}
        onAccessibilityEscape={send.hide}
      >
        <ToastView toast={toast} onActedOn={send.hide} />
      </ReanimatedBox>
    </GestureDetector>
  );
}
