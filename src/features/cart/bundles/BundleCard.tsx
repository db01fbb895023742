import { toSentence } from "@/core/i18n/toSentence";
import { t } from "@/core/i18n/translator";
import { isDefined } from "@/core/lib/defined";
import { ProductCardImage } from "@/features/feed/cards/product/ProductCardImage";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { BundleFragment } from "@/shop/product/bundles.generated";
import { ProductPriceLine } from "@/shop/product/ProductPriceLine";
import { getProductCardImageData } from "./cardImage";

interface Props {
  bundle: BundleFragment;
  onPress: (bundle: BundleFragment) => void;
}

const PICTURE = 72;

/** A bundle with what it holds and costs. */
export function BundleCard({ bundle, onPress }: Props) {
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  const { product, price, compareAtPrice, bundleComponents } = bundle;
  const image = getProductCardImageData({ product, variant: bundle, imageWidth: PICTURE });
  const products = (bundleComponents?.nodes ?? [])
    .map(({ quantity, productVariant }) => {
      const title = productVariant?.product?.title;
      return title && quantity && quantity > 1
        ? t("Products.Bundles.BundleTogether.Several", { quantity, title })
        : title;
    })
    .filter(isDefined);
  return (
    <Touchable
      isListItem
      accessibilityRole="button"
      onPress={() => onPress(bundle)}
      style={{ flexGrow: 1 }}
      testID="BUNDLE_CARD"
    >
      <Box
        flexDirection={flexDirection}
        flexGrow={1}
        gap="space-12"
        padding="space-12"
        borderRadius="radius-12"
        borderWidth={1}
        borderColor="border-secondary"
        backgroundColor="bg-fill"
      >
        <Box width={PICTURE}>
          <ProductCardImage
            uri={image.uri}
            thumbhash={image.thumbhash}
            productId={bundle.id}
            rezeId={product?.reze?.id}
            borderRadius="radius-8"
          />
        </Box>
        <Box flex={isAccessibleFontScale ? undefined : 1} gap="space-2">
          <Text variant="bodyTitleSmall" numberOfLines={2} ellipsizeMode="tail">
            {product?.title}
          </Text>
          {products.length > 0 && (
            <Text variant="caption" color="text-secondary" numberOfLines={2} ellipsizeMode="tail">
              {t("Products.Bundles.BundleTogether.Contents", { products: toSentence(products) })}
            </Text>
          )}
          {price && (
            <ProductPriceLine price={price} originalPrice={compareAtPrice} textVariant="bodyTitleSmall" />
          )}
        </Box>
      </Box>
    </Touchable>
  );
}
