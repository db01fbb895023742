import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

export const AccountProfilePersonalizationPlaceholder = () => (
  <VStack flex={1} paddingTop="space-8" paddingHorizontal="screen-margin" gap="space-20">
    <HStack gap="space-8">
      <Half />
      <Half />
    </HStack>
    <PlaceholderBox height={210} borderRadius="radius-20" />
    <PlaceholderBox height={210} borderRadius="radius-20" />
  </VStack>
);

const Half = () => (
  <Box flex={1}>
    <PlaceholderBox height={70} borderRadius="radius-20" />
  </Box>
);
