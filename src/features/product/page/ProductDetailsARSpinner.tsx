import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";

/** Keeps the page from being touched while the phone opens its view of the product in the room. */
export function ProductDetailsARSpinner() {
  const { showFullScreenSpinner } = useProductDetails();
  if (!showFullScreenSpinner.value) return null;
  return (
    <Box position="absolute" top={0} right={0} bottom={0} left={0} zIndex={20}>
      <FullscreenSpinner />
    </Box>
  );
}
