import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { CategoryTilePlaceHolder } from "../CategoryTile";
import { useMerchantTrustProductsEnabled } from "./useMerchantTrustProductsEnabled";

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

/** Whichever of the two the results will look like. */
export function ResultsPlaceholder() {
  const { isTreatment } = useMerchantTrustProductsEnabled();
  return isTreatment ? <ProductDetailsResultsPlaceholder /> : <ProductSearchResultsListPlaceholder />;
}

/** Stands where the smaller categories will. */
export const CategoryDrilldownPlaceholder = () => (
  <HStack paddingHorizontal="space-16" marginVertical="space-4" overflow="hidden">
    <CategoryTilePlaceHolder isGrid={false} />
    <CategoryTilePlaceHolder isGrid={false} />
  </HStack>
);
