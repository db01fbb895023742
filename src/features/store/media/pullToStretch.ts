import type { ViewStyle } from "react-native";
import type { SharedValue } from "react-native-reanimated";

/** How much faster than the finger the headers of stores grow. */
export const HEADER_STRETCH = 1.8;

/** A worklet: makes what stands at the top of a list larger while the list is pulled down. */
export function pullToStretch(
  itemHeight: number,
  scaleMultiplier: number,
  scrollY?: SharedValue<number>,
): ViewStyle {
  "worklet";
  const offset = scrollY?.get() ?? 0;
  if (offset >= 0) return {};
  const scale = Math.max(1, (itemHeight - offset * scaleMultiplier) / itemHeight);
  return { transform: [{ scale }, { translateY: offset / (2 * scale) }] };
}
