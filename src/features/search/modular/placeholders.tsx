import { ProductGridPlaceholder } from "@/features/feed/placeholders/ProductGridPlaceholder";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { CategoryTilePlaceHolder } from "../CategoryTile";
import { useMerchantTrustProductsEnabled } from "./useMerchantTrustProductsEnabled";

/** Results that tell more about each product. */
const ProductDetailsResultsPlaceholder = () => (
  <VStack gap="space-16" paddingHorizontal="screen-margin">
    {[0, 1, 2].map((card) => (
      <PlaceholderBox key={card} unsetWidth height={220} borderRadius="radius-20" />
    ))}
  </VStack>
);

/** Looks like the results that will come, under their number. */
export function ResultsPlaceholder() {
  const { isTreatment } = useMerchantTrustProductsEnabled();
  return (
    <VStack gap="space-24">
      <PlaceholderBox isText width={140} height={18} borderRadius="radius-4" alignSelf="center" />
      {isTreatment ? (
        <ProductDetailsResultsPlaceholder />
      ) : (
        <ProductGridPlaceholder showRezeTitle backgroundColor="bg-fill-placeholder" />
      )}
    </VStack>
  );
}

/** Stands where the smaller categories will. */
export const CategoryDrilldownPlaceholder = () => (
  <HStack paddingHorizontal="space-16" marginVertical="space-4" overflow="hidden">
    <CategoryTilePlaceHolder isGrid={false} />
    <CategoryTilePlaceHolder isGrid={false} />
  </HStack>
);
