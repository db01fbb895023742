import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const ROWS = [0, 1, 2, 3, 4, 5, 6, 7, 8];

/** Rows of suggestions, while the feed under the search field loads. */
export const GlobalTypeaheadFeedLoadingPlaceholder = () =>
  ROWS.map((row) => (
    <Box key={row} paddingHorizontal="screen-margin" paddingBottom="space-8">
      <HStack gap="space-12" alignItems="center">
        <PlaceholderBox width={32} height={32} borderRadius="radius-8" />
        <VStack flex={1} gap="space-2">
          <PlaceholderBox isText width="80%" height={18} />
        </VStack>
      </HStack>
    </Box>
  ));
