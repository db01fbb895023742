import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions, useOnValueChange } from "@/core/state/hooks";
import { EXIT_EASING, STANDARD_EASING } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { BROWSER_SCROLLING } from "@/shared/components/touchable/browserScrolling";

interface Props {
  dismissable: boolean;
  /** The content has left to one side. */
  onDismiss: () => void;
  /** What it shows. Another item is in its place, and so is one that is to come back under another id. */
  itemId?: string;
  children?: ReactNode;
}

/** Past this share of the screen's width the content leaves when it is let go. */
const FAR_ENOUGH = 0.35;
const LEAVE = { duration: 180, easing: EXIT_EASING };
const RETURN = { duration: 200, easing: STANDARD_EASING };

/** Lets its content be swiped away to either side. */
export function SwipeToDismiss({ dismissable, onDismiss, itemId, children }: Props) {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(0);
  const { send } = useActions(() => ({ dismissed: onDismiss }));
  useOnValueChange(itemId, () => offset.set(0));

  const swipe = usePanGesture({
    [BROWSER_SCROLLING]: "pan-y",
    enabled: dismissable,
    activeOffsetX: [-12, 12],
    failOffsetY: [-12, 12],
    onUpdate: ({ translationX }) => offset.set(translationX),
    onDeactivate: ({ translationX, velocityX }) => {
      const reach = translationX + velocityX / 10;
      if (Math.abs(reach) < width * FAR_ENOUGH) {
        offset.set(withTiming(0, RETURN));
        return;
      }
      offset.set(
        withTiming(Math.sign(reach) * width, LEAVE, (isDone) => isDone && scheduleOnRN(send.dismissed)),
      );
    },
  });
  const style = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(1, Math.abs(offset.get()) / width),
    transform: [{ translateX: offset.get() }],
  }));

  return (
    <GestureDetector gesture={swipe}>
      <ReanimatedBox style={style}>{children}</ReanimatedBox>
    </GestureDetector>
  );
}
