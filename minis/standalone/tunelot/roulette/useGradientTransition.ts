import { useRef, useState } from "react";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { darkenColor } from "../artistColors";
import { DEFAULT_COLOR } from "../music/convertToAppArtist";

const DURATION = 450;

/** White text can be read on all of them. */
export const createGradientColors = (color: string) =>
  [darkenColor(color, 0.3), darkenColor(color, 0.6), darkenColor(color, 0.88)] as const;

/**
 * Two layers that take turns: what changes is the one that can't be seen, and only the upper one fades, so that
 * nothing shines through on the way.
 */
export function useGradientTransition() {
  const [currentGradient, setCurrentGradient] = useState(DEFAULT_COLOR);
  const [nextGradient, setNextGradient] = useState(DEFAULT_COLOR);
  const nextOpacity = useSharedValue(0);
  const state = useRef({ shown: DEFAULT_COLOR, wanted: DEFAULT_COLOR, isNextUp: false, isFading: false });

  function fade() {
    const { shown, wanted, isNextUp, isFading } = state.current;
    if (isFading || shown === wanted) return;
    state.current = { shown: wanted, wanted, isNextUp: !isNextUp, isFading: true };
    if (isNextUp) setCurrentGradient(wanted);
    else setNextGradient(wanted);
    nextOpacity.set(withTiming(isNextUp ? 0 : 1, { duration: DURATION }, () => scheduleOnRN(finish)));
  }
  function finish() {
    state.current.isFading = false;
    fade();
  }
  /** While a colour fades in, the last one that is asked for waits. */
  function handleColorChange(color: string) {
    state.current.wanted = color;
    fade();
  }

  return { currentGradient, nextGradient, nextOpacity, handleColorChange };
}
