import { ProductCard } from "@/features/feed/product-card/ProductCard";
import type { ProductModel } from "@/features/feed/types";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import type { SearchModule } from "../modular/searchModules";

interface Props {
  product: ProductModel;
  module: SearchModule;
  /** Its place in the row. */
  xPos: number;
  /** Leaves out the store and the stars. */
  isSmall?: boolean;
}

/** A product among others. The list around it opens its page. */
export function ResultProductCard({ product, module, xPos, isSmall = false }: Props) {
  const { eventLogger } = useModularSearchAnalytics();
  const { key, moduleId, ordinalPosition, yPos } = module;
  const shown = { moduleId, product, position: { ordinal: ordinalPosition, xPos, yPos } };
  return (
    <ProductCard
      product={product}
      trackingId={`${key} ${product.id}`}
      onImpression={() => eventLogger.onProductViewed(shown)}
      onPress={() => eventLogger.onProductTapped(shown)}
    >
      {!isSmall && <ProductCard.Reze label={product.rezeName} />}
      <ProductCard.Title label={product.title} />
      {!isSmall && product.reviews && <ProductCard.Rating {...product.reviews} />}
      <ProductCard.Price
        price={product.price}
        originalPrice={product.originalPrice}
        discounted={product.hasDiscount}
      />
    </ProductCard>
  );
}
