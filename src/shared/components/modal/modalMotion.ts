import { useCallback, useEffect, useRef, useState } from "react";
import { Keyboard, type LayoutChangeEvent, useWindowDimensions } from "react-native";
import { usePanGesture } from "react-native-gesture-handler";
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { FADE_ANIMATION, INCOMING_EASING, STANDARD_EASING } from "@/core/theme/motion";
import { EXIT_SPRING, isSwipedAway, UPWARD_RESISTANCE } from "@/core/theme/swipeAway";
import { closeModal, type OpenModal, removeModal } from "./modalStack";

const SLIDE_ANIMATION = { duration: 300, easing: INCOMING_EASING };
const INCOMING_SLIDE_EASING_DURATION = 200;
const INCOMING_SLIDE_STANDARD_EASING_DURATION = 200;
/** A sheet rises this far above its place and settles. */
const OVERSHOOT = 6;

/** Brings a modal in once its content is measured, lets it be dragged, and takes it away when it is to close. */
export function useModalMotion({ key, options, closing }: OpenModal, isKeyboardOpen: boolean) {
  const { animationType = "slide", withAnimation = true } = options;
  const { onSwipeDismiss, onSwipeDismissWithKeyboard } = options;
  const returning = animationType === "fade" ? FADE_ANIMATION : SLIDE_ANIMATION;
  const window = useWindowDimensions();
  /** 0 is the content's place, its own height the place where it is hidden below. */
  const animateY = useSharedValue(window.height);
  const contentHeight = useSharedValue(window.height);
  const startY = useSharedValue(0);
  /** A fading content stays in its place until somebody drags it. */
  const isDragged = useSharedValue(false);
  const isLeaving = useSharedValue(false);
  const measuredHeight = useRef(0);
  const [isFullyOpen, setModalFullyOpened] = useState(false);

  const dismissCallback = useCallback(() => removeModal(key), [key]);

  const enter = () => {
    const opened = () => {
      "worklet";
      scheduleOnRN(setModalFullyOpened, true);
    };
    if (!withAnimation) {
      animateY.set(0);
      setModalFullyOpened(true);
    } else if (animationType === "slide") {
      animateY.set(
        withSequence(
          withTiming(-OVERSHOOT, { duration: INCOMING_SLIDE_EASING_DURATION, easing: INCOMING_EASING }),
          withTiming(
            0,
            { duration: INCOMING_SLIDE_STANDARD_EASING_DURATION, easing: STANDARD_EASING },
            opened,
          ),
        ),
      );
    } else {
      animateY.set(withTiming(0, returning, opened));
    }
  };

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const height = Math.max(1, nativeEvent.layout.height);
    const isFirst = measuredHeight.current === 0;
    measuredHeight.current = height;
    contentHeight.set(height);
    if (!isFirst || closing) return;
    animateY.set(height);
    enter();
  };

  // Only a change of `closing` counts: what the keyboard does while the modal leaves must not start it again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useEffect(() => {
    if (!closing || closing === "swiped") return;
    isLeaving.set(true);
    if (closing === "at once" || !withAnimation || isKeyboardOpen || !measuredHeight.current)
      dismissCallback();
    else animateY.set(withSpring(measuredHeight.current, EXIT_SPRING, () => scheduleOnRN(dismissCallback)));
  }, [closing]);

  const swipedAway = () => {
    if (closeModal(key, "swiped")) onSwipeDismiss?.();
  };
  const swipedAwayWithKeyboard = () => {
    Keyboard.dismiss();
    if (closeModal(key, "at once")) onSwipeDismissWithKeyboard?.();
  };

  const pan = usePanGesture({
    testID: "ModalPan",
    enabled: isFullyOpen && !closing,
    // Far enough for scroll views inside to claim their own drags first.
    activeOffsetY: [-16, 16],
    failOffsetX: [-24, 24],
    onActivate: () => {
      startY.set(animateY.get());
      isDragged.set(true);
    },
    onUpdate: ({ translationY }) => {
      if (isLeaving.get()) return;
      const y = startY.get() + translationY;
      animateY.set(y < 0 ? startY.get() + translationY / UPWARD_RESISTANCE : y);
    },
    onDeactivate: ({ velocityY, canceled }) => {
      if (isLeaving.get()) return;
      if (canceled || !isSwipedAway(animateY.get(), velocityY)) {
        animateY.set(
          withTiming(0, returning, () => {
            isDragged.set(false);
          }),
        );
      } else if (isKeyboardOpen) {
        scheduleOnRN(swipedAwayWithKeyboard);
      } else {
        isLeaving.set(true);
        scheduleOnRN(swipedAway);
        animateY.set(
          withSpring(contentHeight.get(), { ...EXIT_SPRING, velocity: 2 * velocityY }, () =>
            scheduleOnRN(dismissCallback),
          ),
        );
      }
    },
  });

  const shownShare = () => {
    "worklet";
    return interpolate(animateY.get(), [0, contentHeight.get()], [1, 0], Extrapolation.CLAMP);
  };
  const backdropStyle = useAnimatedStyle(() => ({ opacity: shownShare() }));
  const contentStyle = useAnimatedStyle(() => ({
    opacity: animationType === "slide" ? 1 : shownShare(),
    transform: [{ translateY: animationType !== "fade" || isDragged.get() ? animateY.get() : 0 }],
  }));

  return { isFullyOpen, pan, onLayout, backdropStyle, contentStyle };
}
