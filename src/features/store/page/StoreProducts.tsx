import { useMemo } from "react";
import { ProductCard } from "@/features/feed/product-card/ProductCard";
import { toProduct } from "@/features/feed/products/toProduct";
import { Grid } from "@/features/search/Grid";
import { useStoreSection } from "@/features/store/sections/sectionContext";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import type { StoreSectionRecord } from "./context";

interface Props {
  section: Extract<StoreSectionRecord, { __typename: "ProductsSection" }>;
}

const LONG_PRESS_ACTIONS = ["share", "report"] as const;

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
          <ProductCard
            product={item}
            trackingId={generateTrackingId({ productId: item.id })}
            longPressActionKeys={LONG_PRESS_ACTIONS}
          >
            <ProductCard.Title label={item.title} />
            {item.reviews && <ProductCard.Rating {...item.reviews} />}
            <ProductCard.Price
              price={item.price}
              originalPrice={item.originalPrice}
              discounted={item.hasDiscount}
            />
          </ProductCard>
        )}
      />
    </Box>
  );
}
