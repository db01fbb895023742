import { Box } from "@/shared/components/box/Box";
import { ProductPageEntryPoint } from "./ProductPageEntryPoint";
import { useProductEntryPoints } from "./productEntryPoints";

/** Videos and pictures of the product that minis have. */
export function ProductDetailsMinisCollectionEntrypoints() {
  const collections = useProductEntryPoints([
    "MiniVideoCollectionEntryPoint",
    "MiniVideoCollectionV2EntryPoint",
    "MiniImageCollectionEntryPoint",
    "MiniImageCollectionV2EntryPoint",
  ]);
  return collections.map((collection, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: one mini can have several here.
    <Box key={position} paddingTop="space-32" paddingHorizontal="screen-margin">
      <ProductPageEntryPoint entryPoint={collection} />
    </Box>
  ));
}
