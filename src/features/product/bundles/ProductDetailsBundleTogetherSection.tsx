import { useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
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
    <Box paddingTop="space-24">
      <BundleTogetherSection bundles={bundles} width={width} margin="screen-margin" />
    </Box>
  );
}
