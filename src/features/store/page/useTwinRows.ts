import { type RefObject, useRef } from "react";
import type { ScrollViewInstance } from "react-native";
import type { SharedValue } from "react-native-reanimated";

/**
 * For a row that moves sideways in a page's list, and its copy that sticks at the top of the screen: the one in sight
 * takes the other one along.
 */
export function useTwinRows(isSticky: SharedValue<boolean>) {
  const inList = useRef<ScrollViewInstance>(null);
  const sticky = useRef<ScrollViewInstance>(null);
  const leads = (isLeader: () => boolean, other: RefObject<ScrollViewInstance | null>) => (x: number) => {
    if (isLeader()) other.current?.scrollTo({ x, animated: false });
  };
  return {
    inList: { ref: inList, onScroll: leads(() => !isSticky.get(), sticky) },
    sticky: { ref: sticky, onScroll: leads(() => isSticky.get(), inList) },
  };
}
