import { useEffect, useRef, useState } from "react";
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
import {
  ANIMATION_DURATION_SHORT,
  FADE_ANIMATION,
  INCOMING_EASING,
  STANDARD_EASING,
} from "@/core/theme/motion";
import { EXIT_SPRING, isSwipedAway, UPWARD_RESISTANCE } from "@/core/theme/swipeAway";
import type { ModalStack, OpenModal } from "./modalStack";

const SLIDE_ANIMATION = { duration: ANIMATION_DURATION_SHORT, easing: INCOMING_EASING };

/** Where a modal is that has been dragged so far from its place. */
export function draggedTo(distance: number, canDragUp = false) {
  "worklet";
  if (distance >= 0) return distance;
  return canDragUp ? distance / UPWARD_RESISTANCE : 0;
}

/** Brings a modal in once its content is measured, lets it be dragged, and takes it away when it is to close. */
export function useModalMotion(
  { id, options, closing }: OpenModal,
  { close, remove }: ModalStack,
  isKeyboardOpen: boolean,
) {
  const { animationType = "slide", withAnimation = true, swipeToDismiss = true } = options;
  const { canDragUp, scrollOffset, onSwipeDismiss } = options;
  const returning = animationType === "fade" ? FADE_ANIMATION : SLIDE_ANIMATION;
  const window = useWindowDimensions();
  /** 0 is the content's place, its own height the place where it is hidden below. */
  const animateY = useSharedValue(animationType === "none" ? 0 : window.height);
  const contentHeight = useSharedValue(window.height);
  const startY = useSharedValue(0);
  /** How far the finger has gone before it began to move the modal; null while it scrolls the body. */
  const scrolledBy = useSharedValue<number | null>(0);
  /** A fading content stays in its place until somebody drags it. */
  const isDragged = useSharedValue(false);
  const isLeaving = useSharedValue(false);
  const backdrop = useSharedValue(0);
  const measuredHeight = useRef(0);
  const [isFullyOpen, setFullyOpen] = useState(false);

  useEffect(() => {
    backdrop.set(withTiming(1, FADE_ANIMATION));
  }, [backdrop]);

  const enter = () => {
    const opened = () => {
      "worklet";
      scheduleOnRN(setFullyOpen, true);
    };
    if (!withAnimation) {
      animateY.set(0);
      setFullyOpen(true);
    } else if (animationType === "fade") {
      animateY.set(withTiming(0, FADE_ANIMATION, opened));
    } else {
      // The second half is for content that comes in by itself, and for the second tap of a double tap.
      const settling = { duration: ANIMATION_DURATION_SHORT, easing: STANDARD_EASING };
      animateY.set(withSequence(withTiming(0, SLIDE_ANIMATION), withTiming(0, settling, opened)));
    }
  };

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const height = Math.max(1, nativeEvent.layout.height);
    const isFirst = measuredHeight.current === 0;
    measuredHeight.current = height;
    contentHeight.set(height);
    if (!isFirst || closing) return;
    if (animationType !== "none") animateY.set(height);
    enter();
  };

  const gone = () => remove(id);
  const leave = (velocity: number) => {
    "worklet";
    isLeaving.set(true);
    animateY.set(
      withSpring(contentHeight.get(), { ...EXIT_SPRING, velocity }, () => {
        scheduleOnRN(gone);
      }),
    );
  };

  // Only a change of `closing` counts: what the keyboard does while the modal leaves must not start it again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useEffect(() => {
    if (!closing || closing === "swiped") return;
    if (closing === "at once" || isKeyboardOpen || !measuredHeight.current) gone();
    else leave(0);
  }, [closing]);

  const swipedAway = () => {
    close(id, "swiped");
    onSwipeDismiss?.();
  };
  const dismissKeyboard = () => Keyboard.dismiss();

  const isScrolled = () => {
    "worklet";
    return scrollOffset !== undefined && scrollOffset.get() > 0;
  };
  const pan = usePanGesture({
    testID: "ModalPan",
    enabled: swipeToDismiss && isFullyOpen && !closing,
    // Far enough for scroll views inside to claim their own drags first.
    activeOffsetY: [-16, 16],
    failOffsetX: [-24, 24],
    onActivate: () => {
      startY.set(animateY.get());
      scrolledBy.set(isScrolled() ? null : 0);
      isDragged.set(true);
    },
    onUpdate: ({ translationY }) => {
      if (isLeaving.get() || isScrolled()) return;
      const before = scrolledBy.get() ?? translationY;
      scrolledBy.set(before);
      animateY.set(draggedTo(startY.get() + translationY - before, canDragUp));
    },
    onDeactivate: ({ velocityY, canceled }) => {
      // A flick that only scrolled the body leaves the modal alone.
      if (isLeaving.get() || scrolledBy.get() === null) return;
      const isAway = !canceled && isSwipedAway(animateY.get(), velocityY);
      if (isAway && !isKeyboardOpen) {
        scheduleOnRN(swipedAway);
        return leave(2 * velocityY);
      }
      if (isAway) scheduleOnRN(dismissKeyboard);
      animateY.set(
        withTiming(0, returning, () => {
          isDragged.set(false);
        }),
      );
    },
  });

  const shownShare = () => {
    "worklet";
    return interpolate(animateY.get(), [0, contentHeight.get()], [1, 0], Extrapolation.CLAMP);
  };
  const backdropStyle = useAnimatedStyle(() => ({ opacity: backdrop.get() * shownShare() }));
  const contentStyle = useAnimatedStyle(() => ({
    opacity: animationType === "fade" ? shownShare() : 1,
    transform: [{ translateY: animationType !== "fade" || isDragged.get() ? animateY.get() : 0 }],
  }));

  return { isFullyOpen, pan, onLayout, backdropStyle, contentStyle };
}
