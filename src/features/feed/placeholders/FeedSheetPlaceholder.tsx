import { Dimensions } from "react-native";
import { useConst } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** Large cards one under the other, while the feed in a product's sheet loads. */
export function FeedSheetPlaceholder() {
  const cardWidth = useConst(() => Dimensions.get("window").width - 32);
  return (
    <VStack flex={1} gap="space-16">
      <Box paddingHorizontal="screen-margin">
        <PlaceholderBox isText width={150} height={18} marginTop="space-4" />
      </Box>
      <Box alignItems="center">
        {[0, 1, 2, 3].map((card) => (
          <Box key={card} marginBottom="space-16">
            <PlaceholderBox width={cardWidth} height={148} borderRadius="radius-16" />
          </Box>
        ))}
      </Box>
    </VStack>
  );
}
