import { MiniEntryPointLocationEnum } from "@app/schema";
import { useOpenByPress } from "@/features/mini-entry-points/useOpenByPress";
import { StorePolicyRow } from "@/features/store/policies/StorePolicyRow";
import { ProductPageEntryPoint } from "./ProductPageEntryPoint";
import { useProductEntryPoints } from "./productEntryPoints";

const location = MiniEntryPointLocationEnum.PRODUCT_PAGE_CONTEXT_MENU;

/** The minis that know more of the product, such as its sizes. */
export function ProductContextLinks() {
  return useProductEntryPoints(["MiniLinkEntryPoint"], location).map((link) => {
    const { mini, actionText } = link;
    if (!mini || !actionText) return null;
    return (
      <ProductPageEntryPoint key={`${mini.handle}-${actionText}`} entryPoint={link} location={location}>
        <ContextLink title={actionText} />
      </ProductPageEntryPoint>
    );
  });
}

const ContextLink = ({ title }: { title: string }) => (
  <StorePolicyRow title={title} paddingVertical="space-8" onPress={useOpenByPress()} />
);
