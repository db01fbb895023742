import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** Of the bought thing's picture, in points. */
export const IMAGE_SIZE = 104;

/** The form for a review, while what it is about is on its way. */
export const ReviewFormPlaceholder = () => (
  <VStack gap="space-24" paddingHorizontal="screen-margin" testID="review-form-placeholder">
    <VStack gap="space-8">
      <PlaceholderBox isText width="60%" height={28} />
      <PlaceholderBox isText width="40%" height={20} />
    </VStack>
    <HStack gap="space-16" alignItems="center">
      <PlaceholderBox width={IMAGE_SIZE} height={IMAGE_SIZE} borderRadius="radius-8" />
      <VStack flex={1} gap="space-8">
        <PlaceholderBox isText width="40%" height={14} />
        <PlaceholderBox isText width="90%" height={16} />
        <PlaceholderBox isText width="50%" height={14} />
        <PlaceholderBox isText height={24} />
      </VStack>
    </HStack>
    <PlaceholderBox height={140} borderRadius="radius-12" />
  </VStack>
);
