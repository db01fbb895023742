/*
 * Lets shoppers put products into a bundle and take them out again, with a variant picker and a
 * button that turns from Add to Remove on each card. The bundle itself is the caller's: cards only
 * report what was added or removed, and nothing comes back to them. Each card keeps its own chosen
 * variant and whether it is in the bundle.
 */
import { Box, Button } from "@app/minis-sdk";
import { useState } from "react";
import { VariantPicker } from "../../forms/variants";
import { ProductCard } from "../../products/ProductCard";
import {
  BundleCarousel,
  type BundleCarouselProps,
  type BundleProduct,
  type BundleVariant,
} from "./BundleCarousel";
import { useChosenVariant } from "./useChosenVariant";

interface BundleChanges<Variant extends BundleVariant> {
  onProductAddedToBundle: (product: BundleProduct<Variant>, variant: Variant) => void;
  /** Another variant comes as one that was removed and one that was added. */
  onProductRemovedFromBundle: (product: BundleProduct<Variant>, variant: Variant) => void;
}

interface BundleProductsCarouselProps<Variant extends BundleVariant>
  extends BundleCarouselProps<BundleProduct<Variant>>,
    BundleChanges<Variant> {
  rezeId: string;
}

/** Products that shoppers add to a bundle, or take out of it. */
export const BundleProductsCarousel = <Variant extends BundleVariant>({
  rezeId,
  onProductAddedToBundle,
  onProductRemovedFromBundle,
  ...carousel
}: BundleProductsCarouselProps<Variant>) => (
  <BundleCarousel
    {...carousel}
    renderCard={(product) => (
      <BundleProductCard {...{ product, rezeId, onProductAddedToBundle, onProductRemovedFromBundle }} />
    )}
  />
);

interface CardProps<Variant extends BundleVariant> extends BundleChanges<Variant> {
  product: BundleProduct<Variant>;
  rezeId: string;
}

function BundleProductCard<Variant extends BundleVariant>({
  product,
  rezeId,
  onProductAddedToBundle,
  onProductRemovedFromBundle,
}: CardProps<Variant>) {
  const { variant, variants, options, choose } = useChosenVariant(product);
  // Begins as false whenever the card mounts.
  const [isInBundle, setInBundle] = useState(false);
  // Stands after both hooks, so that they run in the same order on each render. A product without
  // a variant draws an empty place.
  if (!variant) return null;

  // No variant, or the one already shown, changes nothing and reports nothing. Outside the bundle
  // the choice is only remembered, for a later Add.
  const change = (next?: Variant) => {
    if (!next || next.id === variant.id) return;
    choose(next.id);
    if (!isInBundle) return;
    // Here variant is still the one of this render, although choose has been called. With S in the
    // bundle, picking L reports S as removed and then L as added.
    onProductRemovedFromBundle(product, variant);
    onProductAddedToBundle(product, next);
  };
  const toggle = () => {
    (isInBundle ? onProductRemovedFromBundle : onProductAddedToBundle)(product, variant);
    setInBundle(!isInBundle);
  };
  return (
    <>
      <ProductCard product={product} rezeId={rezeId} selectedProductVariant={variant} />
      <Box flexGrow={1} marginVertical="xs">
        <VariantPicker
          condensed
          variants={variants}
          productOptions={options}
          initialSelectedOptions={variant.selectedOptions}
          onProductVariantUpdated={change}
        />
      </Box>
      <Button
        variant={isInBundle ? "dangerous" : "secondary"}
        text={isInBundle ? "Remove" : "Add"}
        onPress={toggle}
      />
    </>
  );
}
