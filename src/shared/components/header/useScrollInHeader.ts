import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { type SharedValue, useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";

type Scrolled = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/**
 * Ties a collapsible `Header` to what scrolls under it: `contentOffset` is the header's `offset`,
 * `animatedOnScroll` the scroll handler of an animated scroll view. A view that is not animated, such as a web
 * view, needs `useNativeDriver: false`.
 */
export function useScrollInHeader({ useNativeDriver = true } = {}) {
  const contentOffset = useSharedValue(0);
  const onUIThread = useAnimatedScrollHandler((event) => contentOffset.set(event.contentOffset.y));
  const onScroll: Scrolled = (event) => contentOffset.set(event.nativeEvent.contentOffset.y);
  return {
    contentOffset: contentOffset as SharedValue<number>,
    animatedOnScroll: useNativeDriver ? (onUIThread as Scrolled) : onScroll,
  };
}
