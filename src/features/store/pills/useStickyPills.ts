import { interpolate, useAnimatedStyle, useDerivedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useStoreScreenContext } from "@/features/store/page/context";
import { DYNAMIC_STORE_PILL_HEIGHT as HEIGHT } from "@/features/store/page/metrics";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { BACK_BUTTON, TOP_POSITION } from "./metrics";

/** Lets the pills go up with the page, and then stay at the top of the screen, beside the way back. */
export function useStickyPills() {
  const { scrollY } = useStoreScreenContext();
  const stickyTop = useSafeAreaInsets().top + (HEADER_HEIGHT - HEIGHT) / 2;
  const way = TOP_POSITION - stickyTop;
  const isSticky = useDerivedValue(() => scrollY.get() > way);
  /** They make room for the way back before they reach it. */
  const aside = useAnimatedStyle(() => ({
    transform: [
      {
        translateX: interpolate(
          scrollY.get(),
          [way - 2 * HEADER_HEIGHT, way - HEADER_HEIGHT],
          [0, BACK_BUTTON],
          "clamp",
        ),
      },
    ],
  }));
  return { stickyTop, isSticky, aside };
}
