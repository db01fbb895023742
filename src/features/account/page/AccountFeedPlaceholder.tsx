import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const TILE = 110;

/** A shelf of the account's feed on its way. */
export const AccountFeedPlaceholder = () => (
  <Box flexShrink={0} overflow="hidden" gap="space-12">
    <PlaceholderBox isText width={120} height={16} />
    <HStack gap="space-8">
      {["first", "second", "third", "fourth"].map((tile) => (
        <PlaceholderBox key={tile} width={TILE} height={TILE} flexShrink={0} borderRadius="radius-16" />
      ))}
    </HStack>
  </Box>
);
