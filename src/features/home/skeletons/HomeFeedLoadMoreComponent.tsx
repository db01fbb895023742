import type { ReadonlySignal } from "@preact/signals-react";
import { DYNAMIC_CARD_SPACING } from "@/features/feed/sizes/stickyFeed";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Spacing } from "@/shared/components/theme/sizes";

interface Props {
  loadingMore: ReadonlySignal<boolean>;
  dynamicHeightsEnabled: boolean;
}

/** Stands for the feed's next page while it loads. */
export function HomeFeedLoadMoreComponent({ loadingMore, dynamicHeightsEnabled }: Props) {
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const { tabBarHeight } = useBottomTabBarContext();
  if (!loadingMore.value) return null;
  return (
    <Box
      testID="spinner-footer-wrapper"
      marginHorizontal={dynamicHeightsEnabled ? DYNAMIC_CARD_SPACING : "screen-margin"}
      style={{ marginBottom: hasDynamicTabBar ? tabBarHeight : Spacing["space-24"] }}
    >
      <PlaceholderBox startTransparent height={600} borderRadius="radius-20" />
    </Box>
  );
}
