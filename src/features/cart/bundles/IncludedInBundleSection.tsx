import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { Text } from "@/shared/components/text/Text";
import type { BundleComponentFragment } from "@/shop/product/bundles.generated";
import { BundleComponentProductCard } from "./BundleComponentProductCard";
import { useOpenBundleProduct } from "./useOpenBundleProduct";

/** What a bundle is made of. Each product leads to its own page. */
export function IncludedInBundleSection({
  bundleComponents,
}: {
  bundleComponents: readonly BundleComponentFragment[];
}) {
  const open = useOpenBundleProduct("included_in_bundle");
  return (
    <Box paddingTop="space-24" gap="space-12">
      <Text variant="bodyTitleSmall" accessibilityRole="header" marginHorizontal="screen-margin">
        {t("Products.Bundles.IncludedInBundleSection.Title")}
      </Text>
      <Shelf
        data={bundleComponents}
        keyExtractor={({ productVariant }, index) => productVariant?.id ?? String(index)}
        renderItem={({ item }) => (
          <BundleComponentProductCard
            bundleComponent={item}
            onPress={() => item.productVariant && open(item.productVariant)}
          />
        )}
      />
    </Box>
  );
}
