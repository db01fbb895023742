import type { ComponentProps } from "react";
import { ProductCard } from "@/features/feed/product-card/ProductCard";
import { useTheme } from "@/shared/components/theme/theme";

const LONG_PRESS_ACTIONS = ["share", "report"] as const;

/** A product on its store's own pages, which need not say whose it is. */
export function StoreProductCard({ product, ...card }: Omit<ComponentProps<typeof ProductCard>, "children">) {
  const { colors } = useTheme();
  return (
    <ProductCard product={product} longPressActionKeys={LONG_PRESS_ACTIONS} {...card}>
      <ProductCard.Title label={product.title} />
      {product.reviews && (
        // The usual colour of stars doesn't suit every merchant's.
        <ProductCard.Rating {...product.reviews} fillColor={colors.text} />
      )}
      <ProductCard.Price
        price={product.price}
        originalPrice={product.originalPrice}
        discounted={product.hasDiscount}
      />
    </ProductCard>
  );
}
