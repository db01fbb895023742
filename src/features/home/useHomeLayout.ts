import { useDynamicBottomTabBar, useDynamicHeightsEnabled } from "@/navigation/tabs/switches";
import { HomeFeedLoading } from "./skeletons/HomeFeedLoading";
import { HomeFeedPlaceholder } from "./skeletons/HomeFeedPlaceholder";

/** Which of the home screen's looks the user has. */
export function useHomeLayout() {
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const hasQuickLinks = dynamicHeightsEnabled || hasDynamicTabBar;
  return {
    /** Shortcuts above the feed, in place of the logo. */
    hasQuickLinks,
    /** One card at a time snaps into place. */
    isSticky: dynamicHeightsEnabled,
    Placeholder: hasQuickLinks ? HomeFeedLoading : HomeFeedPlaceholder,
  };
}
