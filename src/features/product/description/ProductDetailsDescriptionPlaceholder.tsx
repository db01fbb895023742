import { TextVariants } from "@/core/theme/textVariants";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const ROW = 34;

export const ProductDetailsDescriptionPlaceholder = () => (
  <VStack gap="space-4" marginVertical="space-32" paddingHorizontal="space-20">
    <VStack paddingVertical="space-4">
      <PlaceholderBox isText height={TextVariants.bodyTitleLarge.fontSize.phone} width="25%" />
    </VStack>
    <PlaceholderBox isText height={56} />
    <PlaceholderBox height={ROW} borderRadius="radius-12" marginTop="space-12" />
    <PlaceholderBox height={ROW} borderRadius="radius-12" marginTop="space-4" />
  </VStack>
);
