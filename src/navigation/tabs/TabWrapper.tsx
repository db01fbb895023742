import { useIsFocused } from "@react-navigation/native";
import { type ComponentType, memo } from "react";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useInert } from "@/platform/coverage";
import { IntersectionOverridesProvider } from "@/platform/visibility/IntersectionObserver";
import { Box } from "@/shared/components/box/Box";
import { useBottomTabBarContext } from "./BottomTabBarContext";

/** Draws a tab's content. What lies under the tab bar does not count as seen, and a covered tab takes no focus. */
export const TabWrapper = memo(function TabWrapper({ component: Content }: { component: ComponentType }) {
  const { tabBarHeight, isPageCovered } = useBottomTabBarContext();
  const isCovered = isPageCovered.value;
  return (
    <IntersectionOverridesProvider bottomScreenInset={tabBarHeight}>
      <Box
        ref={useInert(!useIsFocused() || isCovered)}
        flex={1}
        backgroundColor="bg-fill"
        {...(isCovered && hideFromAccessibility(true))}
      >
        <Content />
      </Box>
    </IntersectionOverridesProvider>
  );
});
