import { useCallback, useEffect } from "react";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { EXIT_EASING, INCOMING_EASING, STANDARD_EASING } from "@/core/theme/motion";

const LIFT = { duration: 300, easing: INCOMING_EASING };
const RETURN = { duration: 200, easing: STANDARD_EASING };
const CLEAR = { duration: 100, easing: EXIT_EASING };

/** Lifts the card when it is first drawn. `close` puts it back before anything else happens. */
export function useSpotlightMotion(dismiss: () => void) {
  /** 0 with the card in its list, 1 with the card lifted. */
  const progress = useSharedValue(0);
  /** How much the screen below is blurred, from 0 to 1. */
  const blur = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(1, LIFT));
    blur.set(withTiming(1, LIFT));
  }, [progress, blur]);

  const { send } = useActions(() => ({
    dismiss,
    open(page: () => void) {
      dismiss();
      page();
    },
  }));

  /** With a page to open, the screen is clear at once. */
  const close = useCallback(
    (page?: () => void) => {
      const clear = () => blur.set(withTiming(0, CLEAR, (isDone) => isDone && scheduleOnRN(send.dismiss)));
      const returned = () => (page ? send.open(page) : clear());
      progress.set(withTiming(0, RETURN, (isDone) => isDone && scheduleOnRN(returned)));
    },
    [progress, blur, send],
  );

  return { progress, blur, close };
}
