import { t } from "@/core/i18n/translator";
import { getVariantImage } from "@/features/cart/bundles/cardImage";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { BundleComponentFragment } from "@/shop/product/bundles.generated";

/** One product of a set that is in the cart, and how many of it. */
export function CartBundledProductRow({
  component: { quantity, productVariant },
}: {
  component: BundleComponentFragment;
}) {
  const title = productVariant?.product?.title;
  if (!title) return null;
  return (
    <HStack alignItems="center" gap="space-8">
      <LineItemImage
        image={getVariantImage(productVariant) ?? productVariant.product?.images?.[0]}
        imageSize={28}
      />
      <Text variant="caption" color="text-secondary" numberOfLines={2} flexShrink={1}>
        {quantity && quantity > 1 ? t("Products.Bundles.BundleTogether.Several", { quantity, title }) : title}
      </Text>
    </HStack>
  );
}
