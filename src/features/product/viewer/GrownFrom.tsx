import { type ReactNode, useEffect } from "react";
import { interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { INCOMING_EASING } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import type { Frame, Size } from "./zoom";

interface Props {
  /** Where the picture stood on the screen before; without it nothing moves. */
  place?: Frame;
  /** In whose middle it stands now. */
  area: Frame;
  /** Its size there. */
  size: Size;
  children: ReactNode;
}

const GROWTH = { duration: 300, easing: INCOMING_EASING };
/** Points: of the picture's corners where it comes from. */
const CORNER_RADIUS = 10;

/** Lets a picture grow to its full size out of the smaller one that was pressed. */
export function GrownFrom({ place, area, size, children }: Props) {
  const progress = useSharedValue(place ? 0 : 1);
  useEffect(() => progress.set(withTiming(1, GROWTH)), [progress]);

  const style = useAnimatedStyle(() => {
    if (!place || progress.get() === 1) return { borderRadius: 0, transform: [] };
    const toNow = (before: number, now: number) => interpolate(progress.get(), [0, 1], [before, now]);
    // The picture filled its former place, which cut off what had no room.
    const scale = toNow(Math.max(place.width / size.width, place.height / size.height), 1);
    return {
      borderRadius: toNow(CORNER_RADIUS, 0) / scale,
      transform: [
        { translateX: toNow(place.x + place.width / 2 - area.x - area.width / 2, 0) },
        { translateY: toNow(place.y + place.height / 2 - area.y - area.height / 2, 0) },
        { scale },
      ],
    };
  });
  return (
    <ReanimatedBox overflow="hidden" style={style}>
      {children}
    </ReanimatedBox>
  );
}
