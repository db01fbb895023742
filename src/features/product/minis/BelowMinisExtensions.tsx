import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { ProductDetailsDescriptionPlaceholder } from "@/features/product/description/ProductDetailsDescriptionPlaceholder";
import { Box } from "@/shared/components/box/Box";
import { useProductDetailsMinis } from "./ProductDetailsMinisProvider";

/** What stands below the first place for blocks comes with them, or they would push it from under a finger. */
export function BelowMinisExtensions({ children }: { children: ReactNode }) {
  const { isReady } = useProductDetailsMinis();
  const { height } = useWindowDimensions();
  if (isReady.value) return children;
  return (
    // As high as the screen, so that the recommendations don't come up meanwhile.
    <Box minHeight={height}>
      <ProductDetailsDescriptionPlaceholder />
    </Box>
  );
}
