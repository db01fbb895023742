import { useIsFocused } from "@react-navigation/native";
import { type ComponentType, memo } from "react";
import { useInert } from "@/platform/coverage";
import { IntersectionOverridesProvider } from "@/platform/visibility/IntersectionObserver";
import { Box } from "@/shared/components/box/Box";
import { useBottomTabBarContext } from "./BottomTabBarContext";

/** Draws a tab's content. What lies under the tab bar does not count as seen, and a covered tab takes no focus. */
export const TabWrapper = memo(function TabWrapper({ component: Content }: { component: ComponentType }) {
  return (
    <IntersectionOverridesProvider bottomScreenInset={useBottomTabBarContext().tabBarHeight}>
      <Box ref={useInert(!useIsFocused())} flex={1} backgroundColor="bg-fill">
        <Content />
      </Box>
    </IntersectionOverridesProvider>
  );
});
