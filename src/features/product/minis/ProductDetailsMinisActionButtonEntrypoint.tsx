import { Box } from "@/shared/components/box/Box";
import { ProductPageEntryPoint } from "./ProductPageEntryPoint";
import { useProductEntryPoints } from "./productEntryPoints";

/** The minis that help to choose, right below the buttons that buy. */
export function ProductDetailsMinisActionButtonEntrypoint() {
  const links = useProductEntryPoints(["MiniLinkEntryPoint"]);
  if (!links.length) return null;
  return (
    <Box paddingTop="space-16" paddingHorizontal="screen-margin" gap="space-16">
      {links.map((link) => (
        <ProductPageEntryPoint key={`${link.mini?.handle}-${link.actionText}`} entryPoint={link} />
      ))}
    </Box>
  );
}
