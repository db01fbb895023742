import { useState } from "react";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { FADE_ANIMATION } from "@/core/theme/motion";

/** A typeahead that fades in when the user opens it, and stays until it has faded out. */
export function useTypeaheadOpening({ isOpenAtFirst = false } = {}) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  const [isThere, setIsThere] = useState(isOpenAtFirst);
  /** From 0 (hidden) to 1. */
  const showing = useSharedValue(isOpenAtFirst ? 1 : 0);
  const { send } = useActions(() => ({
    open() {
      setIsOpen(true);
      setIsThere(true);
      showing.set(withTiming(1, FADE_ANIMATION));
    },
    close() {
      setIsOpen(false);
      showing.set(withTiming(0, FADE_ANIMATION, (isDone) => isDone && scheduleOnRN(setIsThere, false)));
    },
  }));
  return { isOpen, isThere, showing, ...send };
}
