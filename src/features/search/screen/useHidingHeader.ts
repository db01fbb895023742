import { useCallback, useEffect, useState } from "react";
import type { NativeScrollEvent } from "react-native";
import { clamp, type SharedValue, useSharedValue } from "react-native-reanimated";

/** Where a list is scrolled to, for what stands outside it. */
export interface ListPosition {
  scrollY: SharedValue<number>;
  atBottom: SharedValue<boolean>;
}

interface Options {
  isListThere: boolean;
  /** Is told of the list. */
  position?: ListPosition;
}

/** For a header over a list: it leaves when the user scrolls down, and comes back as soon as they scroll up. */
export function useHidingHeader({ isListThere, position }: Options) {
  const [height, setHeight] = useState(0);
  const offset = useSharedValue(0);
  const ownScrollY = useSharedValue(0);
  const { scrollY = ownScrollY, atBottom } = position ?? {};
  // A new list starts at its top.
  useEffect(() => {
    if (isListThere) return;
    offset.set(0);
    scrollY.set(0);
  }, [isListThere, offset, scrollY]);

  const onScroll = useCallback(
    ({ contentOffset: { y }, layoutMeasurement, contentSize }: NativeScrollEvent) => {
      "worklet";
      atBottom?.set(y + layoutMeasurement.height >= contentSize.height);
      const step = y - scrollY.get();
      scrollY.set(y);
      offset.set(y <= 0 ? 0 : clamp(offset.get() - step, -height, 0));
    },
    [height, offset, scrollY, atBottom],
  );
  /** Under another screen the header has none in browsers; the list would move up, and down again on the way back. */
  const measure = useCallback((measured: number) => measured > 0 && setHeight(measured), []);
  return { height, measure, offset, onScroll };
}
