import type { ReadonlySignal } from "@preact/signals-react";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { Spacing } from "@/shared/components/theme/sizes";

/** Below the last section, while the next page loads. */
export function SpinnerFooter({ loadingMore }: { loadingMore: ReadonlySignal<boolean> }) {
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const { tabBarHeight } = useBottomTabBarContext();
  if (!loadingMore.value) return null;
  return (
    <Box
      testID="spinner-footer-wrapper"
      marginTop={hasDynamicTabBar ? "space-16" : "-space-16"}
      style={{ marginBottom: hasDynamicTabBar ? tabBarHeight : Spacing["space-24"] }}
    >
      <TovoSpinner />
    </Box>
  );
}
