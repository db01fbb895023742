import { useMemo } from "react";
import { toProduct } from "@/features/feed/products/toProduct";
import { Grid } from "@/features/search/Grid";
import { StoreProductCard } from "@/features/store/results/StoreProductCard";
import { useStoreSection } from "@/features/store/sections/sectionContext";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import type { StoreSectionRecord } from "./context";

interface Props {
  section: Extract<StoreSectionRecord, { __typename: "ProductsSection" }>;
}

/** Products under a title, all of them in sight. */
export function StoreProducts({ section }: Props) {
  const { generateTrackingId } = useStoreSection();
  const products = useMemo(
    () => section.products?.nodes.map((product) => toProduct({ product })) ?? [],
    [section],
  );
  if (products.length === 0) return null;
  return (
    <Box gap="space-16" paddingHorizontal="screen-margin" paddingBottom="space-32">
      {section.title && (
        <Text variant="sectionTitle" accessibilityRole="header">
          {section.title}
        </Text>
      )}
      <Grid
        data={products}
        spaceBetweenItems="space-12"
        verticalSpaceBetweenItems="space-20"
        renderItem={({ item }) => (
          <StoreProductCard product={item} trackingId={generateTrackingId({ productId: item.id })} />
        )}
      />
    </Box>
  );
}
