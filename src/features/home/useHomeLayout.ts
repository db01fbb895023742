import { useDynamicBottomTabBar, useDynamicHeightsEnabled } from "@/navigation/tabs/switches";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { HomeFeedLoading } from "./skeletons/HomeFeedLoading";
import { HomeFeedPlaceholder } from "./skeletons/HomeFeedPlaceholder";

/** Which of the home screen's looks the user has. */
export function useHomeLayout() {
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const hasQuickLinks = dynamicHeightsEnabled || hasDynamicTabBar;
  return {
    /** Shortcuts above the feed, in place of the logo. */
    hasQuickLinks,
    /** One card at a time snaps into place. All have one height, which very large text doesn't fit into. */
    isSticky: dynamicHeightsEnabled && !isAccessibleFontScale,
    Placeholder: hasQuickLinks ? HomeFeedLoading : HomeFeedPlaceholder,
  };
}
