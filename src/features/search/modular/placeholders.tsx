import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

/** Results with a picture, a price and a store each. */
export const ProductSearchResultsListPlaceholder = () => <FeedPlaceholder />;

/** Results that tell more about each product. */
export const ProductDetailsResultsPlaceholder = () => (
  <VStack gap="space-16" paddingHorizontal="screen-margin">
    {[0, 1, 2].map((card) => (
      <PlaceholderBox key={card} unsetWidth height={220} borderRadius="radius-20" />
    ))}
  </VStack>
);
