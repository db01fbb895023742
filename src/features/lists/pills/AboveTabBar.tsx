import type { ReactNode } from "react";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";

const GAP = 16;

/** Floats over a screen's content, in the middle and just above the tab bar. */
export function AboveTabBar({ children }: { children: ReactNode }) {
  const { tabBarHeight } = useBottomTabBarContext();
  return (
    <Box
      position="absolute"
      zIndex={999}
      alignItems="center"
      pointerEvents="box-none"
      style={{ left: 0, right: 0, bottom: tabBarHeight + GAP }}
    >
      {children}
    </Box>
  );
}
