import { useEffect, useState } from "react";
import { useNativeGesture, usePanGesture } from "react-native-gesture-handler";
import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring as withPlatformSpring,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { BOTTOMSHEET_MAX_Y_OFFSET, restingPlace, type SnapPoints } from "./snapPoints";

export interface MovingSheet {
  snapPoints: SnapPoints;
  /** Of the sheet from the top of its area. */
  panYPosition: SharedValue<number>;
  /** How far the body is scrolled. */
  scrollY: SharedValue<number>;
  scrollToTop: () => void;
  /** It was closed, and lies below the screen. */
  onDismiss?: () => void;
}

/** Points that a finger goes before it moves the sheet. */
const DRAG_START = 10;
const SPRING = { damping: 50, stiffness: 200 };

/** The one movement of all sheets. */
export function withSpring(to: number, velocity = 0, callback?: (finished?: boolean) => void) {
  "worklet";
  // A sheet that leaves has nothing to settle at.
  const overshootClamping = to === BOTTOMSHEET_MAX_Y_OFFSET;
  return withPlatformSpring(to, { ...SPRING, velocity, overshootClamping }, callback);
}

/** Brings a sheet in, and lets it be dragged between its places and away. */
export function useSheetMotion({ snapPoints, panYPosition, scrollY, scrollToTop, onDismiss }: MovingSheet) {
  const { positionOne, positionTwo } = snapPoints;
  const startY = useSharedValue(0);
  const [isRaised, setRaised] = useState(true);

  const { send } = useActions(() => ({
    dismissed: () => onDismiss?.(),
    settling(place: number) {
      setRaised(place === positionOne);
      if (place !== positionOne && scrollY.get() > 0) scrollToTop();
    },
  }));

  const moveTo = (place: number, velocity = 0) => {
    "worklet";
    const isClosing = place === BOTTOMSHEET_MAX_Y_OFFSET;
    if (!isClosing) scheduleOnRN(send.settling, place);
    panYPosition.set(
      withSpring(place, isClosing ? 2 * velocity : velocity, (finished) => {
        if (finished && isClosing) scheduleOnRN(send.dismissed);
      }),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: it opens there, and then the user moves it.
  useEffect(() => {
    panYPosition.set(BOTTOMSHEET_MAX_Y_OFFSET);
    moveTo(positionOne);
  }, []);

  const body = useNativeGesture({});
  const pan = usePanGesture({
    testID: "BottomSheetPan",
    simultaneousWith: body,
    shouldCancelWhenOutside: false,
    activeOffsetY: [-DRAG_START, DRAG_START],
    onActivate: () => {
      if (scrollY.get() <= 0 && panYPosition.get() < positionOne) panYPosition.set(positionOne);
      // The body scrolls back to its top before the sheet follows the finger.
      startY.set(panYPosition.get() - Math.max(0, scrollY.get()));
    },
    onUpdate: ({ translationY }) => {
      panYPosition.set(Math.max(positionOne, startY.get() + translationY));
    },
    onDeactivate: ({ velocityY }) => {
      moveTo(restingPlace(panYPosition.get(), velocityY, snapPoints), velocityY);
    },
  });

  const sheetStyle = useAnimatedStyle(() => ({ transform: [{ translateY: panYPosition.get() }] }));
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: interpolate(
      panYPosition.get(),
      [positionTwo, BOTTOMSHEET_MAX_Y_OFFSET],
      [1, 0],
      Extrapolation.CLAMP,
    ),
  }));

  return {
    gestures: { pan, body },
    styles: { sheet: sheetStyle, backdrop: backdropStyle },
    isRaised,
    close: () => moveTo(BOTTOMSHEET_MAX_Y_OFFSET),
    toggle() {
      const [here, there] = isRaised ? [positionOne, positionTwo] : [positionTwo, positionOne];
      // In a browser, a drag that ends on the title presses it too.
      if (Math.abs(panYPosition.get() - here) < DRAG_START) moveTo(there);
    },
  };
}
