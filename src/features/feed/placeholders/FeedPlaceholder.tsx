import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import type { ColorToken } from "@/shared/components/theme/theme";
import { CompactProductCardPlaceholder } from "./CompactProductCardPlaceholder";

interface FeedPlaceholderProps {
  backgroundColor?: ColorToken;
}

/** Four shelves of products, while a feed loads. */
export const FeedPlaceholder = ({ backgroundColor = "bg-fill-placeholder" }: FeedPlaceholderProps) =>
  [0, 1, 2, 3].map((shelf) => (
    <Box key={shelf} testID="FEED_PLACEHOLDER" paddingHorizontal="screen-margin" paddingBottom="section-gap">
      <VStack gap="space-12">
        <PlaceholderBox isText width={120} height={25} backgroundColor={backgroundColor} />
        <HStack gap="space-8">
          {[0, 1, 2].map((card) => (
            <Box key={card} marginRight="space-8">
              <CompactProductCardPlaceholder height={155} backgroundColor={backgroundColor} />
            </Box>
          ))}
        </HStack>
      </VStack>
    </Box>
  ));
