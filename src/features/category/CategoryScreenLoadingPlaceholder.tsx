import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const ROWS = ["first", "second", "third", "fourth"];

export function CategoryFeedHeaderPlaceholder() {
  return (
    <Box alignItems="center" paddingHorizontal="screen-margin" gap="space-16">
      <PlaceholderBox isText width={120} height={32} borderRadius="radius-4" />
    </Box>
  );
}

/** The grid of categories while it loads, under a title where the screen is to have one. */
export function CategoryScreenLoadingPlaceholder({ showHeader = false }: { showHeader?: boolean }) {
  return (
    <FullScreenPlaceholder>
      <Box gap="space-12" paddingHorizontal="screen-margin">
        {showHeader && <CategoryFeedHeaderPlaceholder />}
        {ROWS.map((row) => (
          <HStack key={row} gap="space-8">
            <PlaceholderBox flex={1} unsetWidth height={84} borderRadius="radius-16" />
            <PlaceholderBox flex={1} unsetWidth height={84} borderRadius="radius-16" />
          </HStack>
        ))}
      </Box>
    </FullScreenPlaceholder>
  );
}
