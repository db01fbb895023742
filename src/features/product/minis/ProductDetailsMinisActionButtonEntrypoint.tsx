import { Box } from "@/shared/components/box/Box";
import { ProductPageEntryPoint } from "./ProductPageEntryPoint";
import { useProductEntryPoints } from "./productEntryPoints";

/** A mini that helps to choose, right below the buttons that buy. */
export function ProductDetailsMinisActionButtonEntrypoint() {
  const [link] = useProductEntryPoints(["MiniLinkEntryPoint"]);
  if (!link) return null;
  return (
    <Box paddingTop="space-16" paddingHorizontal="screen-margin">
      <ProductPageEntryPoint entryPoint={link} />
    </Box>
  );
}
