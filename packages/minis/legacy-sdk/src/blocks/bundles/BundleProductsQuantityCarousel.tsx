/*
 * Lets shoppers set how many of each product a bundle holds, with a compact picker that reports
 * variant and quantity together. The card remembers only the variant and passes both on, and the
 * carousel adds the product's position before it calls the owner. The quantity isn't kept in the
 * card.
 */
import { Box } from "@app/minis-sdk";
import { CompactVariantPicker } from "../../forms/variants";
import { ProductCard } from "../../products/ProductCard";
import {
  BundleCarousel,
  type BundleCarouselProps,
  type BundleProduct,
  type BundleVariant,
} from "./BundleCarousel";
import { useChosenVariant } from "./useChosenVariant";

interface BundleProductsQuantityCarouselProps<Variant extends BundleVariant>
  extends BundleCarouselProps<BundleProduct<Variant>> {
  rezeId: string;
  /** Of each product. Default: as many as there are. */
  maxQuantity?: number;
  /** What the bundle now holds of the product at that position: nothing when the quantity is 0. */
  onProductVariantUpdated: (variant: Variant, quantity: number, position: number) => void;
}

/** Products that shoppers add to a bundle as often as they like. */
export const BundleProductsQuantityCarousel = <Variant extends BundleVariant>({
  rezeId,
  maxQuantity,
  onProductVariantUpdated,
  ...carousel
}: BundleProductsQuantityCarouselProps<Variant>) => (
  <BundleCarousel
    {...carousel}
    isOneLine
    renderCard={(product, index) => (
      <BundleQuantityCard
        {...{ product, rezeId, maxQuantity }}
        onChange={(variant, quantity) => onProductVariantUpdated(variant, quantity, index)}
      />
    )}
  />
);

interface CardProps<Variant extends BundleVariant> {
  product: BundleProduct<Variant>;
  rezeId: string;
  maxQuantity?: number;
  onChange: (variant: Variant, quantity: number) => void;
}

function BundleQuantityCard<Variant extends BundleVariant>({
  product,
  rezeId,
  maxQuantity,
  onChange,
}: CardProps<Variant>) {
  const { variant, variants, options, choose } = useChosenVariant(product);
  // Draws nothing for a product without a variant, but the product still counts: the one after it
  // keeps its position in the list.
  if (!variant) return null;
  // The initial options stay those of the product's default variant, while selectedOptions follows
  // what was chosen since.
  return (
    <>
      <ProductCard product={product} rezeId={rezeId} selectedProductVariant={variant} />
      <Box marginVertical="xs">
        <CompactVariantPicker
          variants={variants}
          productOptions={options}
          initialSelectedOptions={product.defaultVariant?.selectedOptions}
          selectedOptions={variant.selectedOptions}
          maxQuantity={maxQuantity}
          onProductVariantUpdated={(next, quantity) => {
            // Without a variant there is nothing to hold, so the card keeps the last one and the
            // caller isn't told.
            if (!next) return;
            // There is no check for an unchanged variant here, because a new quantity can come
            // with the same one and must still be reported.
            choose(next.id);
            onChange(next, quantity);
          }}
        />
      </Box>
    </>
  );
}
