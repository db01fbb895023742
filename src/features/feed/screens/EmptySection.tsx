import { isRecentlyViewed } from "@/features/feed/legacy/vocabulary";
import { Box } from "@/shared/components/box/Box";
import { GoneView } from "./GoneView";
import { RecentlyViewedEmptyState } from "./RecentlyViewedEmptyState";

/** On a section's own screen, for a section that has nothing left or has ended. */
export const EmptySection = ({ sectionId }: { sectionId: string }) =>
  isRecentlyViewed(sectionId) ? (
    <RecentlyViewedEmptyState />
  ) : (
    <Box flex={1} justifyContent="center">
      <GoneView />
    </Box>
  );
