import type { ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Box } from "@/shared/components/box/Box";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { useGoBack } from "@/shared/components/header/useGoBack";

/** For screens without a header of their own, where the tab bar has the search input. */
export function UnderStatusBar({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  return (
    <Box flex={1} backgroundColor="bg-fill">
      {goBack ? <NavigationHeader /> : <Box height={top} />}
      {children}
    </Box>
  );
}
