import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import { Box } from "@/shared/components/box/Box";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

export const CategoryFeedHeaderPlaceholder = () => (
  <Box alignItems="center" paddingHorizontal="screen-margin" gap="space-16">
    <PlaceholderBox isText width={120} height={32} borderRadius="radius-4" />
  </Box>
);

/** The categories while they load, under a title where the screen is to have one. */
export const CategoryScreenLoadingPlaceholder = ({ showHeader = false }: { showHeader?: boolean }) => (
  <FullScreenPlaceholder>
    {showHeader && (
      <Box paddingBottom="space-24">
        <CategoryFeedHeaderPlaceholder />
      </Box>
    )}
    <FeedPlaceholder />
  </FullScreenPlaceholder>
);
