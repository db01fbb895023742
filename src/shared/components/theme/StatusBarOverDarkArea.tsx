import { useState } from "react";
import { type SharedValue, useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { FocusAwareStatusBar } from "./FocusAwareStatusBar";

interface Props {
  /** How far the area reaches down from the top of the screen. */
  shownHeight: SharedValue<number>;
  middle: number;
}

/** Light on a dark area above the page, as long as that is more than half in sight; else the page's own. */
export function StatusBarOverDarkArea({ shownHeight, middle }: Props) {
  const [isOver, setIsOver] = useState(false);
  useAnimatedReaction(
    () => shownHeight.get() > middle,
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsOver, now);
    },
    [middle],
  );
  return isOver && <FocusAwareStatusBar animated barStyle="light-content" />;
}
