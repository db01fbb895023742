import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const Title = () => <PlaceholderBox isText width={120} height={25} borderRadius="radius-4" />;

const boxes = (count: number, width: number, height: number) =>
  Array.from({ length: count }, (_, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike.
    <PlaceholderBox key={index} width={width} height={height} borderRadius="radius-20" />
  ));

/** The home feed as shelves, while it loads. */
export function HomeFeedPlaceholder() {
  return (
    <FullScreenPlaceholder>
      <Box testID="FEED_PLACEHOLDER" gap="space-20" marginHorizontal="screen-margin">
        <HStack testID="ORDER_UPDATES_SECTION_PLACEHOLDER" gap="space-8">
          {boxes(2, 315, 96)}
        </HStack>
        <Box testID="FOLLOWING_SECTION_PLACEHOLDER" gap="space-12">
          <Title />
          <HStack gap="space-12">{boxes(6, 63.7, 63.7)}</HStack>
        </Box>
        <Box testID="OFFERS_SECTION_PLACEHOLDER" gap="space-12">
          <Title />
          <HStack gap="space-12">{boxes(3, 170, 198)}</HStack>
        </Box>
        <PlaceholderBox testID="SUPERFEED_CARD" borderRadius="radius-20" />
      </Box>
    </FullScreenPlaceholder>
  );
}
