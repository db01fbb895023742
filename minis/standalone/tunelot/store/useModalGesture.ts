import { useMinisDimensions } from "@app/minis-sdk";
import { useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { State } from "react-native-gesture-handler";
import { useSharedValue, withDelay, withSpring, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

interface Options {
  /** The sheet has left. */
  onClose: () => void;
  /** Called with each scroll event near the content's end. */
  onCloseToBottom?: (isClose: boolean) => void;
}

interface DragEvent {
  state: State;
  translationY: number;
  /** In points a second. */
  velocityY: number;
}

const ENTRY = { damping: 25, mass: 1, stiffness: 120, overshootClamping: true };
const RETURN = { damping: 20, mass: 1, stiffness: 100, overshootClamping: true };

const FURTHEST_DRAG = 400;
/** The sheet follows the finger by this share. */
const FOLLOWING = 0.8;
const CLOSING_DRAG = 100;
/** Enough for a finger that still moves down. */
const CLOSING_FLICK = { distance: 40, velocity: 0.3 };
/** So near its end the content is scrolled to the bottom. */
const NEAR_BOTTOM = 50;

/** Moves a sheet over the whole mini: in, with the finger while its content is at the top, and out. */
export function useModalGesture({ onClose, onCloseToBottom }: Options) {
  const { height } = useMinisDimensions();
  const translateY = useSharedValue(height);
  const modalOpacity = useSharedValue(1);
  const isAtTop = useRef(true);
  const isDragging = useRef(false);
  const drag = useRef({ start: 0, distance: 0 });

  const animateToPosition = (toValue: number, onDone?: () => void) => {
    translateY.set(
      withSpring(toValue, RETURN, (isDone) => {
        if (isDone && onDone) scheduleOnRN(onDone);
      }),
    );
  };
  const animateOut = () => {
    translateY.set(withTiming(height, { duration: 200 }));
    modalOpacity.set(
      withDelay(
        50,
        withTiming(0, { duration: 250 }, (isDone) => {
          if (isDone) scheduleOnRN(onClose);
        }),
      ),
    );
  };
  const animateEntry = () => {
    modalOpacity.set(1);
    translateY.set(withSpring(0, ENTRY));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes in once.
  useEffect(animateEntry, []);

  function onGestureEvent({ state, translationY, velocityY }: DragEvent) {
    if (state === State.BEGAN) {
      isDragging.current = isAtTop.current;
      drag.current = { start: translationY, distance: 0 };
      return;
    }
    // What has begun as scrolling stays that.
    if (!isDragging.current) return;
    if (state === State.ACTIVE) {
      const distance = translationY - drag.current.start;
      if (!isAtTop.current || distance <= 0) return;
      drag.current.distance = Math.min(distance, FURTHEST_DRAG);
      translateY.set(FOLLOWING * drag.current.distance);
      return;
    }
    const { distance } = drag.current;
    isDragging.current = false;
    const isFlick = distance > CLOSING_FLICK.distance && velocityY > CLOSING_FLICK.velocity;
    if (distance > CLOSING_DRAG || isFlick) animateOut();
    else if (distance > 0) animateToPosition(0);
  }

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!nativeEvent) return;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    isAtTop.current = contentOffset.y <= 0;
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_BOTTOM) {
      onCloseToBottom?.(true);
    }
  }

  return {
    translateY,
    modalOpacity,
    isAtTop,
    isDragging,
    onGestureEvent,
    handleScroll,
    animateToPosition,
    animateOut,
    animateEntry,
  };
}
