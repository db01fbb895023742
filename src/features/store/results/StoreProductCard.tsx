import type { ComponentProps } from "react";
import { ProductCard } from "@/features/feed/product-card/ProductCard";

const LONG_PRESS_ACTIONS = ["share", "report"] as const;

/** A product on its store's own pages, which need not say whose it is. */
export const StoreProductCard = ({
  product,
  ...card
}: Omit<ComponentProps<typeof ProductCard>, "children">) => (
  <ProductCard product={product} longPressActionKeys={LONG_PRESS_ACTIONS} {...card}>
    <ProductCard.Title label={product.title} />
    {product.reviews && <ProductCard.Rating {...product.reviews} />}
    <ProductCard.Price
      price={product.price}
      originalPrice={product.originalPrice}
      discounted={product.hasDiscount}
    />
  </ProductCard>
);
