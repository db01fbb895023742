import type { RefObject } from "react";
import { type SharedValue, useSharedValue } from "react-native-reanimated";
import { useActions, useConst } from "@/core/state/hooks";
import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import type { RecyclingListHandle } from "@/shared/components/recycling-list/types";

interface Options {
  productListRef: RefObject<RecyclingListHandle | null>;
  /** Whether the copy over the list is in sight. */
  showStickyTabBar: SharedValue<boolean>;
  /** Where the tabs stick, in points from the list's top. */
  headerHeight: SharedValue<number>;
}

/** Lets the tabs in a list stick under the screen's header once they reach it. */
export function useAnimatedCategoryTabBar({ productListRef, showStickyTabBar, headerHeight }: Options) {
  /** Of the tabs in the list; 0 until they have been laid out. */
  const tabBarOffsetY = useSharedValue(0);

  const worklets = useConst(() => {
    const threshold = () => {
      "worklet";
      return tabBarOffsetY.get() - (headerHeight.get() || HEADER_HEIGHT_WITH_STATUSBAR);
    };
    return {
      threshold,
      /** For every movement of the list. */
      setStickyTabBar: (offset: number) => {
        "worklet";
        if (tabBarOffsetY.get() > 0) showStickyTabBar.set(offset > threshold());
      },
    };
  });

  const { send } = useActions(() => ({
    /** Gets the height of all that stands above the tabs. Browsers don't tell when they only move. */
    setCategoryTabBarY: (y: number) => tabBarOffsetY.set(y),
    /** Brings the first products right under the tabs. */
    resetProductListScrollOffset() {
      // The list first takes up the products that it is to show.
      setTimeout(() => {
        // Itself it goes no further than its rows, and there are none while others are on their way.
        productListRef.current?.getNativeScrollRef().scrollTo({ y: worklets.threshold(), animated: true });
      });
    },
  }));
  return { ...send, setStickyTabBar: worklets.setStickyTabBar };
}
