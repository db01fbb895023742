import { type Signal, signal } from "@preact/signals-react";
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import {
  type AnimatedStyle,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useConst } from "@/core/state/hooks";
import { ANIMATION_DURATION_SHORT } from "@/core/theme/motion";

interface BottomTabBar {
  /** What the tab bar covers of a screen, in points; 0 on screens without one. */
  tabBarHeight: number;
  /** The bar on screen measures itself. */
  setTabBarHeight: (height: number) => void;
  typeaheadInputHeight: SharedValue<number>;
  /** The bar's search lies over the page. */
  isPageCovered: Signal<boolean>;
  /** Keeps a screen's content above the bar while the bar changes. */
  tabBarPaddingAnimationStyle: StyleProp<AnimatedStyle<ViewStyle>>;
}

const NO_BAR: BottomTabBar = {
  tabBarHeight: 0,
  setTabBarHeight: () => {},
  typeaheadInputHeight: { value: 0 } as SharedValue<number>,
  isPageCovered: signal(false),
  tabBarPaddingAnimationStyle: {},
};

const BottomTabBarContext = createContext(NO_BAR);

export const useBottomTabBarContext = () => useContext(BottomTabBarContext);

/** Whether the screen stands in a tab, also while the bar is hidden. */
export const useHasTabBar = () => useBottomTabBarContext().setTabBarHeight !== NO_BAR.setTabBarHeight;

/** The same height for what floats over all screens, such as toasts. */
export const floatingTabBarHeight = signal(0);

/** Stands around the tabs with their bar. */
export function BottomTabBarProvider({ children }: { children: ReactNode }) {
  const [tabBarHeight, setTabBarHeight] = useState(0);
  useEffect(() => {
    floatingTabBarHeight.value = tabBarHeight;
    return () => {
      floatingTabBarHeight.value = 0;
    };
  }, [tabBarHeight]);
  const typeaheadInputHeight = useSharedValue(0);
  const isPageCovered = useConst(() => signal(false));
  const tabBarPaddingAnimationStyle = useAnimatedStyle(
    () => ({ paddingBottom: withTiming(tabBarHeight, { duration: ANIMATION_DURATION_SHORT }) }),
    [tabBarHeight],
  );
  const bar = useMemo(
    () => ({
      tabBarHeight,
      setTabBarHeight,
      typeaheadInputHeight,
      isPageCovered,
      tabBarPaddingAnimationStyle,
    }),
    [tabBarHeight, typeaheadInputHeight, isPageCovered, tabBarPaddingAnimationStyle],
  );
  return <BottomTabBarContext value={bar}>{children}</BottomTabBarContext>;
}

/** For what has moved down by so many points, and reaches that much further below the bar. */
export function LoweredContent({ by, children }: { by: number; children: ReactNode }) {
  const bar = useBottomTabBarContext();
  const lowered = useMemo(() => ({ ...bar, tabBarHeight: bar.tabBarHeight + by }), [bar, by]);
  return <BottomTabBarContext value={lowered}>{children}</BottomTabBarContext>;
}

/** For what stands inside the provider, but is never covered by the bar. */
export function OutsideTabBar({ children }: { children: ReactNode }) {
  return <BottomTabBarContext value={NO_BAR}>{children}</BottomTabBarContext>;
}
