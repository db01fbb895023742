import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const ITEMS = ["first", "second", "third", "fourth"];

/** Reviews while they are on their way, with their filters: what comes above would push those from under a finger. */
export const ReviewListPlaceholder = () => (
  <Box paddingHorizontal="screen-margin">
    {ITEMS.map((item) => (
      <VStack key={item} gap="space-8" paddingVertical="space-24" testID="review-item-placeholder">
        <PlaceholderBox isText width={80} height={16} />
        <PlaceholderBox isText width={128} height={16} />
        <PlaceholderBox isText height={16} />
        <PlaceholderBox isText height={16} />
      </VStack>
    ))}
  </Box>
);
