import { type ReactNode, useEffect } from "react";
import { useSharedValue } from "react-native-reanimated";
import { useSharedState } from "@/core/state/sharedState";
import { FADE_ANIMATION } from "@/core/theme/motion";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useHasToast } from "@/navigation/toasts/FloatingToasts";
import { ShownWhile } from "@/shared/components/motion/ShownWhile";

const GAP = 16;

/** Floats over a screen's content, in the middle and just above the tab bar. Makes way for toasts and snack bars. */
export function AboveTabBar({ children }: { children: ReactNode }) {
  const { tabBarHeight } = useBottomTabBarContext();
  const hasToast = useHasToast();
  const hasSnackBar = Boolean(useSharedState("snackBarDescription", undefined).value);
  const isFree = !hasToast && !hasSnackBar;
  const signal = useSharedValue(isFree);
  useEffect(() => signal.set(isFree), [isFree, signal]);
  return (
    <ShownWhile
      signal={signal}
      is
      animation={FADE_ANIMATION}
      position="absolute"
      zIndex={999}
      alignItems="center"
      pointerEvents="box-none"
      style={{ left: 0, right: 0, bottom: tabBarHeight + GAP }}
    >
      {children}
    </ShownWhile>
  );
}
