import { type ReactNode, type Ref, useImperativeHandle } from "react";
import type { HostInstance } from "react-native";
import {
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN, scheduleOnUI } from "react-native-worklets";
import { useOnValueChange } from "@/core/state/hooks";
import { STANDARD_EASING } from "@/core/theme/motion";
import { ReanimatedBox, type ReanimatedBoxProps } from "@/shared/components/box/ReanimatedBox";

export interface DisappearingViewHandle {
  /** Fades its content out and closes the gap; over when that has finished. */
  disappear: () => Promise<void>;
  /** Brings the content back at once, such as after the server refused to remove it. */
  appear: () => void;
}

interface DisappearingViewProps extends Omit<ReanimatedBoxProps, "ref" | "style"> {
  ref?: Ref<DisappearingViewHandle>;
  /** What it shows. When a list reuses its row for another item, that one is there again. */
  itemId?: string;
  /** How far to the left it moves meanwhile, in points. */
  slide?: number;
  children?: ReactNode;
}

const DISAPPEAR = { duration: 300, easing: STANDARD_EASING };

/** For what leaves a list when the user is done with it. */
export function DisappearingView({ ref, itemId, slide = 0, ...props }: DisappearingViewProps) {
  const view = useAnimatedRef<HostInstance>();
  const height = useSharedValue(0);
  const presence = useSharedValue(1);

  useImperativeHandle(
    ref,
    () => ({
      disappear: () =>
        new Promise<void>((resolve) => {
          scheduleOnUI(() => {
            height.set(measure(view)?.height ?? 0);
            // Also over when interrupted: somebody waits for it.
            presence.set(withTiming(0, DISAPPEAR, () => scheduleOnRN(resolve)));
          });
        }),
      appear: () => presence.set(1),
    }),
    [view, height, presence],
  );
  useOnValueChange(itemId, () => presence.set(1));

  const style = useAnimatedStyle(() =>
    presence.get() === 1
      ? { height: "auto", opacity: 1, overflow: "visible", transform: [] }
      : {
          height: height.get() * presence.get(),
          opacity: presence.get() ** 2,
          overflow: "hidden",
          transform: [{ translateX: (presence.get() - 1) * slide }],
        },
  );
  return <ReanimatedBox {...props} ref={view} style={style} />;
}
