import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** Stands for a row of the list of minis. */
export const MiniListItemPlaceholder = () => (
  <Box flexDirection="row" alignItems="center" gap="space-12" paddingVertical="space-8">
    <PlaceholderBox width={56} height={56} borderRadius="radius-16" />
    <VStack gap="space-8">
      <PlaceholderBox isText width={150} height={14} />
      <PlaceholderBox isText width={200} height={12} />
    </VStack>
  </Box>
);
