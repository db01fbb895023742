import type { ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useHasTabBar } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { useGoBack } from "@/shared/components/header/useGoBack";

/** For screens without a header of their own. In a tab the bar has the way back. */
export function UnderStatusBar({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const hasTabBar = useHasTabBar();
  return (
    <Box flex={1} backgroundColor="bg-fill">
      {goBack && !hasTabBar ? <NavigationHeader /> : <Box height={top} />}
      {children}
    </Box>
  );
}
