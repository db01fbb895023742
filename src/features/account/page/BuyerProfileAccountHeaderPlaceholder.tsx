import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

export const BuyerProfileAccountHeaderPlaceholder = () => (
  <HStack marginTop="space-20" alignItems="center" gap="space-8">
    <PlaceholderBox width={44} height={44} borderRadius="radius-max" />
    <VStack flex={1} gap="space-4">
      <PlaceholderBox isText width="30%" height={21} />
      <PlaceholderBox isText width="40%" height={13} />
    </VStack>
  </HStack>
);
