import { type ComponentType, memo } from "react";
import { Box } from "@/shared/components/box/Box";

// TODO(visibility tracking): what lies under the tab bar (`useBottomTabBarContext`) still counts as seen.

/** Draws a tab's content. */
export const TabWrapper = memo(function TabWrapper({ component: Content }: { component: ComponentType }) {
  return (
    <Box flex={1} backgroundColor="bg-fill">
      <Content />
    </Box>
  );
});
