import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import { ProductCardImage } from "@/features/feed/cards/product/ProductCardImage";
import { PRODUCT_CARD_TEST_ID } from "@/features/feed/product-card/defaults";
import { Badge } from "@/shared/components/badge/Badge";
import { Box } from "@/shared/components/box/Box";
import { Divider } from "@/shared/components/layout/Divider";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { BundleComponentFragment } from "@/shop/product/bundles.generated";
import { getProductCardImageData } from "./cardImage";

interface Props {
  bundleComponent: BundleComponentFragment;
  onPress: () => void;
}

const WIDTH = 120;

/** One product of a bundle, and how many of it. */
export function BundleComponentProductCard({
  bundleComponent: { quantity, productVariant: variant },
  onPress,
}: Props) {
  const product = variant?.product;
  const image = useMemo(
    () => getProductCardImageData({ product: variant?.product, variant, imageWidth: WIDTH }),
    [variant],
  );
  return (
    <Box testID="PRODUCT_CARD_V2_CONTAINER" width={WIDTH}>
      <Touchable
        testID={PRODUCT_CARD_TEST_ID}
        isListItem
        accessibilityRole="imagebutton"
        accessibilityLabel={product?.title ?? undefined}
        accessibilityHint={image.altText ?? undefined}
        onPress={onPress}
      >
        <Box borderRadius="radius-12" borderWidth={1} borderColor="border-secondary" overflow="hidden">
          <ProductCardImage
            uri={image.uri}
            altText={image.altText}
            thumbhash={image.thumbhash}
            productId={variant?.id ?? product?.id ?? ""}
            rezeId={product?.reze?.id}
          />
          <Divider variant="list_divider" />
          <Text variant="bodyTitleSmall" numberOfLines={1} ellipsizeMode="tail" padding="space-8">
            {product?.title}
          </Text>
        </Box>
      </Touchable>
      {!!quantity && quantity > 1 && (
        <Box
          position="absolute"
          top={8}
          left={8}
          pointerEvents="none"
          aria-hidden
          importantForAccessibility="no-hide-descendants"
        >
          <Badge
            variant="quantityFilled"
            text={t("Products.Bundles.IncludedInBundleSection.Quantity", { quantity })}
          />
        </Box>
      )}
    </Box>
  );
}
