import { useSignal } from "@preact/signals-react";
import { useEffect } from "react";
import { usePanGesture } from "react-native-gesture-handler";
import {
  clamp,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";

const SPRING = { stiffness: 220, damping: 28, mass: 1, overshootClamping: true };
/** Dragged down by more than this part of the way, the page closes over the cart. */
const CLOSING_PART = 0.25;
/** Seconds that a released page would drift on. */
const DRIFT = 0.5;
/** Points that a finger moves without dragging. */
const TAP = 8;

interface Options {
  translateY: SharedValue<number>;
  isOpen: boolean;
  /** Where the lifted page rests; its own place is 0. */
  openPosition: number;
  closeByHand: () => void;
}

/** Lifts the page off the cart and lets the user drag it back. */
export function usePageLift({ translateY, isOpen, openPosition, closeByHand }: Options) {
  useEffect(() => {
    translateY.set(withSpring(isOpen ? openPosition : 0, SPRING));
  }, [isOpen, openPosition, translateY]);

  const isInPlace = useSignal(true);
  const { send } = useActions(() => ({
    moved(isBack: boolean) {
      isInPlace.value = isBack;
    },
  }));
  useAnimatedReaction(
    () => translateY.get() === 0,
    (now, before) => {
      if (now !== before) scheduleOnRN(send.moved, now);
    },
  );

  const startY = useSharedValue(0);
  const draggedBy = useSharedValue(0);
  const drag = usePanGesture({
    testID: "UnderCartPan",
    enabled: isOpen,
    onBegin: () => {
      startY.set(translateY.get());
      draggedBy.set(0);
    },
    onUpdate: ({ translationY }) => {
      draggedBy.set(translationY);
      translateY.set(clamp(startY.get() + translationY, openPosition, 0));
    },
    onDeactivate: ({ velocityY }) => {
      const spring = { ...SPRING, velocity: velocityY };
      const projected = translateY.get() + DRIFT * velocityY;
      if (projected < openPosition * (1 - CLOSING_PART)) {
        translateY.set(withSpring(openPosition, spring));
        return;
      }
      translateY.set(
        withSpring(0, spring, (isDone) => {
          if (isDone) scheduleOnRN(closeByHand);
        }),
      );
    },
  });
  /** A browser takes the end of a drag for a press too. */
  const pressToClose = () => {
    if (Math.abs(draggedBy.get()) < TAP) closeByHand();
  };

  const pageStyle = useAnimatedStyle(() => {
    const corner = interpolate(translateY.get(), [-80, 0], [28, 0], "clamp");
    return {
      transform: [{ translateY: translateY.get() }],
      borderBottomLeftRadius: corner,
      borderBottomRightRadius: corner,
    };
  });
  const stripStyle = useAnimatedStyle(
    () => ({ opacity: interpolate(translateY.get(), [openPosition, openPosition / 2], [1, 0], "clamp") }),
    [openPosition],
  );
  return { isInPlace, drag, pressToClose, pageStyle, stripStyle };
}
