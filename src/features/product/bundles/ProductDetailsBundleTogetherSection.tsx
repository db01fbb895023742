import { useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { availableBundles } from "@/features/cart/bundles/availableBundles";
import { BundleTogetherSection } from "@/features/cart/bundles/BundleTogetherSection";
import { useProductDetails } from "@/features/product/context";

/** The sets that hold the chosen variant. */
export function ProductDetailsBundleTogetherSection() {
  const { selectedVariant } = useProductDetails();
  const { width } = useWindowDimensions();
  const variant = selectedVariant.value;
  const bundles = useMemo(() => availableBundles([variant]), [variant]);
  if (!bundles.length) return null;
  return (
    <BundleTogetherSection bundles={bundles} width={width} margin="screen-margin" paddingTop="space-24" />
  );
}
