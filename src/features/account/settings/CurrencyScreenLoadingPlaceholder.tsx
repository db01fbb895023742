import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const rows = Array.from({ length: 8 }, (_, row) => row);

export const CurrencyScreenLoadingPlaceholder = () => (
  <VStack gap="space-16" paddingTop="space-12">
    {rows.map((row) => (
      <HStack key={row} alignItems="center" justifyContent="space-between">
        <VStack gap="space-4">
          <PlaceholderBox isText width={120} height={20} />
          <PlaceholderBox isText width={80} height={20} />
        </VStack>
        <PlaceholderBox width={24} height={24} borderRadius="radius-max" />
      </HStack>
    ))}
  </VStack>
);
