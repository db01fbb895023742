import { Box } from "@/shared/components/box/Box";
import { ProductPageEntryPoint } from "./ProductPageEntryPoint";
import { useProductEntryPoints } from "./productEntryPoints";

/** What minis announce and offer beside the product. */
export function ProductDetailsMinisCardEntrypoints() {
  const cards = useProductEntryPoints(["MiniEventCardV2EntryPoint", "MiniDefaultCardEntryPoint"]);
  if (!cards.length) return null;
  return (
    <Box paddingHorizontal="screen-margin" testID="ProductDetailsMinisCardEntrypoints">
      {cards.map((card, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one mini can have several here.
        <Box key={position} paddingTop={position ? "space-24" : "space-32"}>
          <ProductPageEntryPoint entryPoint={card} />
        </Box>
      ))}
    </Box>
  );
}
