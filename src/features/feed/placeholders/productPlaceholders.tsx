import { ProductPreview } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { STANDARD_PRODUCT_DIMENSIONS } from "@/features/feed/legacy/productDimensions";
import { DisplayKind } from "@/features/feed/legacy/vocabulary";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken, SpacingToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CompactProductCardPlaceholder } from "./CompactProductCardPlaceholder";

interface Look {
  showRezeTitle?: boolean;
  productPreview?: ProductPreview | null;
}

interface CardProps extends Look {
  showVariantInfo?: boolean;
  height?: number;
  aspectRatio?: number;
  backgroundColor?: ColorToken;
}

export function ProductCardPlaceholder({
  showVariantInfo = false,
  showRezeTitle = true,
  height,
  aspectRatio = 1,
  productPreview = ProductPreview.STANDARD,
  backgroundColor = "bg-overlay-fixed-dark-10",
}: CardProps) {
  const text = { isText: true, backgroundColor, borderRadius: "radius-4" } as const;
  return (
    <Box testID="PRODUCT_CARD_PLACEHOLDER" gap="space-8">
      <PlaceholderBox
        testID="PRODUCT_IMAGE_PLACEHOLDER"
        height={height || STANDARD_PRODUCT_DIMENSIONS.height}
        aspectRatio={aspectRatio}
        borderRadius="radius-20"
        backgroundColor={backgroundColor}
      />
      <Box testID="PRODUCT_CONTENT_PLACEHOLDER" gap="space-4">
        {showRezeTitle && (
          <PlaceholderBox {...text} testID="PRODUCT_REZE_TITLE_PLACEHOLDER" height={14} width="50%" />
        )}
        {productPreview === ProductPreview.STANDARD && (
          <>
            <PlaceholderBox {...text} height={12} width="70%" />
            <PlaceholderBox {...text} height={12} width="30%" />
          </>
        )}
        {showVariantInfo && (
          <PlaceholderBox {...text} testID="PRODUCT_VARIANT_INFO_PLACEHOLDER" height={12} width="50%" />
        )}
      </Box>
    </Box>
  );
}

/** A grid of products, two rows high unless told otherwise. */
export function ProductCardListPlaceholder({ rows = 2, ...look }: Look & { rows?: number }) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const perRow = isAccessibleFontScale ? 1 : 2;
  const height = isAccessibleFontScale ? 436.7 : 175;
  return (
    <Box gap="space-24">
      {[...Array(rows).keys()].map((row) => (
        <HStack key={row} gap="space-8">
          {["left", "right"].slice(0, perRow).map((side) => (
            <Box key={side} flex={1}>
              <ProductCardPlaceholder {...look} height={height} />
            </Box>
          ))}
        </HStack>
      ))}
    </Box>
  );
}

interface ShelfProps {
  productPreview?: ProductPreview | null;
  productCardSpacing?: SpacingToken;
}

const shelfItems = ["a", "b", "c", "d", "e", "f"];

export function ProductsShelfPlaceholder({
  productPreview = ProductPreview.STANDARD,
  productCardSpacing = "space-8",
}: ShelfProps) {
  return (
    <HStack gap={productCardSpacing} paddingVertical={productCardSpacing} overflow="hidden">
      {shelfItems.map((key) =>
        productPreview === ProductPreview.STANDARD ? (
          <Box key={key} width={170}>
            <ProductCardPlaceholder height={170} productPreview={productPreview} />
          </Box>
        ) : (
          <CompactProductCardPlaceholder key={key} width={120} height={120} />
        ),
      )}
    </HStack>
  );
}

interface SectionProps {
  displayKind: DisplayKind;
  productPreview?: ProductPreview | null;
  isCompactSection?: boolean;
  error?: unknown;
  /** Tries again. */
  handleError?: () => void;
}

const withoutRezeTitle: readonly unknown[] = [
  ProductPreview.THUMBNAIL,
  ProductPreview.SINGLE_MERCHANT_STANDARD,
];

/** In the place of a section of products that is loading, or that has failed. */
export function ProductsSectionPlaceholder({
  displayKind,
  productPreview,
  isCompactSection = false,
  error,
  handleError,
}: SectionProps) {
  return (
    <Box gap="space-12">
      {error && handleError ? (
        <ErrorSectionHeader handleError={handleError} />
      ) : (
        <PlaceholderBox isText height={25} width={120} borderRadius="radius-4" />
      )}
      {displayKind === DisplayKind.GRID ? (
        <Box testID="GRID_LIST_PLACEHOLDER">
          <ProductCardListPlaceholder
            productPreview={productPreview}
            showRezeTitle={!withoutRezeTitle.includes(productPreview)}
          />
        </Box>
      ) : (
        <ProductsShelfPlaceholder
          productPreview={productPreview}
          productCardSpacing={isCompactSection ? "space-4" : "space-8"}
        />
      )}
    </Box>
  );
}

export const ErrorSectionHeader = ({ handleError }: { handleError: () => void }) => (
  <HStack gap="space-8" alignItems="center" flexWrap="wrap">
    <Text variant="bodyTitleLarge">{t("SectionQueryError.Title")}</Text>
    <Touchable accessibilityRole="button" onPress={handleError}>
      <Text color="text-brand">{t("SectionQueryError.ActionButtonLabel")}</Text>
    </Touchable>
  </HStack>
);
