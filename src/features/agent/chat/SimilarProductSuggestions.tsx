import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import { CompactProductCardPlaceholder } from "@/features/feed/placeholders/CompactProductCardPlaceholder";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import { OverlayItemIconKind, type ProductModel } from "@/features/feed/types";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { ProductSuggestions } from "./ProductSuggestions";

interface Props {
  products?: readonly ProductModel[];
  loading?: boolean;
  onProductPress: (product: ProductModel) => void;
  /** The user wants more like this one. */
  handleOnSimilarProduct: (product: ProductModel) => void;
}

const PLACEHOLDERS = [0, 1, 2];

/** Products to choose from, for more of their kind. */
export function SimilarProductSuggestions({
  products,
  loading = false,
  onProductPress,
  handleOnSimilarProduct,
}: Props) {
  const { thumbnailCardWidth: width } = useCardWidth("SHELF");
  const cards = useMemo(
    () =>
      products?.map((product, index) => ({
        ...product,
        overlayItems: {
          bottomRight: {
            type: "icon" as const,
            kind: OverlayItemIconKind.SIMILAR_TO,
            showTeachingPrompt: index === 0,
            onPress: () => handleOnSimilarProduct(product),
          },
        },
      })),
    [products, handleOnSimilarProduct],
  );
  if (loading) {
    return (
      <VStack testID="SimilarProductSuggestionsPlaceholder" gap="space-8" marginBottom="space-16">
        <PlaceholderBox width={350} height={40} />
        <HStack gap="space-8">
          {PLACEHOLDERS.map((place) => (
            <CompactProductCardPlaceholder key={place} width={width} height={width} />
          ))}
        </HStack>
      </VStack>
    );
  }
  return (
    <VStack testID="SimilarProductSuggestions" gap="space-8" marginBottom="space-16">
      <HStack alignItems="center" flexWrap="wrap" gap="space-4">
        <Text variant="bodySmall">{t("TovoAssistant.SimilarProductSuggestionMessage1")}</Text>
        <Icon name="search-area" size="m" />
        <Text variant="bodySmall">{t("TovoAssistant.SimilarProductSuggestionMessage2")}</Text>
      </HStack>
      <ProductSuggestions
        products={cards}
        onProductPress={onProductPress}
        productCardWidth={width}
        isCompact
      />
    </VStack>
  );
}
