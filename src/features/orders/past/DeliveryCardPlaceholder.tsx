import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** Stands for a package in a list; compressed, on a shelf. */
export const DeliveryCardPlaceholder = ({
  showCompressedDesign = false,
}: {
  showCompressedDesign?: boolean;
}) => (
  <HStack
    testID="DELIVERY_PLACEHOLDER_CARD"
    alignItems="center"
    width={showCompressedDesign ? 230 : undefined}
  >
    <Box width={48} height={48} marginRight="space-16" borderRadius="radius-12" overflow="hidden">
      <PlaceholderBox height={48} />
    </Box>
    <VStack flex={1} marginRight="space-16" justifyContent="center" gap="space-4">
      <PlaceholderBox isText width="65%" height={14} />
      <PlaceholderBox isText width="50%" height={14} />
    </VStack>
  </HStack>
);
