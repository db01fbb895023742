import { Box, ProductCard, QuantityPicker, VariantPicker } from "@app/minis-legacy-sdk";
import type { ProductGroup } from "../offers";
import { type Product, useMixNMatchData } from "./MixNMatchDataProvider";

interface CollectionContentProps {
  product: Product;
  productGroup: ProductGroup;
  getQuantity: (product: Product) => number;
}

/** A product to choose from: in which variant, and how many. */
export function CollectionContent({ product, productGroup, getQuantity }: CollectionContentProps) {
  const { rezeId, shownVariantOf, showVariant, select } = useMixNMatchData();
  const variant = shownVariantOf(product);
  if (!variant) return null;
  const stock = variant.availableForSale ? (variant.quantityAvailable ?? undefined) : 0;
  return (
    <>
      <ProductCard
        product={product}
        rezeId={rezeId}
        selectedProductVariant={variant}
        badgeText={stock === 0 ? "Sold out" : undefined}
      />
      <Box flexGrow={1}>
        <VariantPicker
          condensed
          variants={product.variants?.nodes ?? []}
          productOptions={product.options ?? []}
          initialSelectedOptions={variant.selectedOptions}
          onProductVariantUpdated={(next) => next && showVariant(product.id, next.id)}
        />
      </Box>
      <QuantityPicker
        flex={1}
        quantity={getQuantity(product)}
        minQuantity={0}
        maxQuantity={stock}
        onQuantityChange={(quantity) =>
          select({
            productId: product.id,
            variantId: variant.id,
            productGroupId: productGroup.id,
            quantity,
            cents: Math.round(Number(variant.price?.amount) * 100),
          })
        }
      />
    </>
  );
}
