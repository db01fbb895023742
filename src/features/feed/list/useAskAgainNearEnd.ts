import type { ReadonlySignal } from "@preact/signals-react";
import { useCallback } from "react";
import type { NativeScrollEvent } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";

/** In milliseconds: time for an answer, and for the message about a failure. */
const PAUSE = 3000;

interface Options {
  /** May give a promise: until it settles, the list waits with asking for more. */
  onEndReached?: () => unknown;
  hasNextPage?: ReadonlySignal<boolean>;
  hasFailed?: ReadonlySignal<boolean>;
  /** How near the end is near, in heights of the list. */
  threshold: number;
}

/**
 * The list asks once at each end. If that page fails, it is asked for again as the user scrolls on there. The feed's own
 * query knows of the failure, and mends it when the network is back; lists whose query doesn't have `useNextPage`.
 */
export function useAskAgainNearEnd({ onEndReached, hasNextPage, hasFailed, threshold }: Options) {
  const askedAt = useSharedValue(0);
  const { askForNextPage, reachEnd } = useActions(() => ({
    askForNextPage() {
      askedAt.set(Date.now());
      // The list looks again once the page is there. It may have been a short one, with the end still near.
      return hasNextPage?.peek() === false ? undefined : onEndReached?.();
    },
    // What the list shows of a failure moves its end, and it would ask for ever.
    reachEnd: () => hasFailed?.peek() || askForNextPage(),
  })).send;

  const askAgainNearEnd = useCallback(
    ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) => {
      "worklet";
      const distance = contentSize.height - contentOffset.y - layoutMeasurement.height;
      if (distance > threshold * layoutMeasurement.height || Date.now() - askedAt.get() < PAUSE) return;
      askedAt.set(Date.now());
      scheduleOnRN(askForNextPage);
    },
    [threshold, askedAt, askForNextPage],
  );
  return { reachEnd, askAgainNearEnd };
}
