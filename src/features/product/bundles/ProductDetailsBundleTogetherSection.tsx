import { useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { useProductDetails } from "@/features/product/context";
import { availableBundles } from "./availableBundles";
import { BundleTogetherSection } from "./BundleTogetherSection";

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
