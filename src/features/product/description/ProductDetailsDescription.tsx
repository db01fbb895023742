import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

// TODO(product): the whole text in a sheet, the policies of the store and the ways to ask it.
export function ProductDetailsDescription() {
  const { product } = useProductDetails();
  const text = product.value?.description;
  if (!text) return null;
  return (
    <Box paddingHorizontal="screen-margin" paddingTop="space-24">
      <Text>{text}</Text>
    </Box>
  );
}
