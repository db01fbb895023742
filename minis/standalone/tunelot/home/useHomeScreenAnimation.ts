/*
 * Runs the opening of the home screen once, from the first touch. Shared values animate opacity,
 * position and scale, while timers started in the same call change the state that mounts and
 * unmounts views. Both use the same constants, so that the description goes just when its fade has
 * ended.
 */
import { useEffect, useRef, useState } from "react";
import { useSharedValue, withDelay, withSequence, withTiming } from "react-native-reanimated";

interface Size {
  screenWidth: number;
  screenHeight: number;
}

/** In milliseconds after the first touch. */
const DESCRIPTION_GONE = 1000;
const SQUARE_GROWN = 1700;
const REVEALED = 1800;
const BUTTON_DUE = 3000;

/**
 * 1700 - 1000 = 700 ms, so growth and movement end together, just as the black starts to fade.
 */
const SQUARE_MOVE = { duration: SQUARE_GROWN - DESCRIPTION_GONE };

/** What happens between the user's first touch and the wheel of artists. */
export function useHomeScreenAnimation({ screenWidth, screenHeight }: Size) {
  const [isAnimating, setAnimating] = useState(false);
  const [isDescriptionVisible, setDescriptionVisible] = useState(true);
  const [hasInteracted, setHasInteracted] = useState(false);
  const [isButtonVisible, setButtonVisible] = useState(false);

  const descriptionOpacity = useSharedValue(1);
  const overlayOpacity = useSharedValue(1);
  const transitionOverlayOpacity = useSharedValue(0);
  const transitionOverlayScale = useSharedValue(0.1);
  const transitionOverlayTranslateX = useSharedValue(screenWidth / 2);
  const transitionOverlayTranslateY = useSharedValue(screenHeight / 2);

  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  // Reads the ref at unmounting, so it also stops timers that were set after the first drawing.
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  function startAnimation(onRevealed: () => void) {
    // One press calls this on touch and again on release; the second call must not restart the
    // timeline.
    if (hasInteracted || isAnimating) return;
    setAnimating(true);
    setHasInteracted(true);

    descriptionOpacity.set(withTiming(0, { duration: DESCRIPTION_GONE }));
    // Full at 1000 + 600 = 1600 ms, the square waits 1800 - 1000 - 600 = 200 ms, then fades from
    // 1800 to 2600.
    transitionOverlayOpacity.set(
      withSequence(
        withDelay(DESCRIPTION_GONE, withTiming(1, { duration: 600 })),
        withDelay(REVEALED - DESCRIPTION_GONE - 600, withTiming(0, { duration: 800 })),
      ),
    );
    transitionOverlayScale.set(withDelay(DESCRIPTION_GONE, withTiming(3, SQUARE_MOVE)));
    transitionOverlayTranslateX.set(withDelay(DESCRIPTION_GONE, withTiming(0, SQUARE_MOVE)));
    transitionOverlayTranslateY.set(withDelay(DESCRIPTION_GONE, withTiming(0, SQUARE_MOVE)));
    overlayOpacity.set(withDelay(SQUARE_GROWN, withTiming(0, { duration: 600 })));

    timers.current = [
      setTimeout(() => setDescriptionVisible(false), DESCRIPTION_GONE),
      setTimeout(() => {
        onRevealed();
        setAnimating(false);
      }, REVEALED),
      setTimeout(() => setButtonVisible(true), BUTTON_DUE),
    ];
  }

  return {
    isAnimating,
    isDescriptionVisible,
    hasInteracted,
    isButtonVisible,
    descriptionOpacity,
    overlayOpacity,
    transitionOverlayOpacity,
    transitionOverlayScale,
    transitionOverlayTranslateX,
    transitionOverlayTranslateY,
    startAnimation,
    setHasInteracted,
  };
}
