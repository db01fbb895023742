import { MiniEntryPointLocationEnum } from "@app/schema";
import { CorvaneGID } from "@/navigation/links/globalIds";
import type { ProductContextLinksFragment } from "./contextLinks.generated";

type EntryPoint = NonNullable<ProductContextLinksFragment["minisEntryPointsV2"]>["nodes"][number];
export type ContextLink = Extract<EntryPoint, { __typename: "MiniLinkEntryPoint" }>;

/** The minis that answer questions about the product. */
export const getProductContextEntryPoints = (product: Partial<ProductContextLinksFragment>) =>
  (product.minisEntryPointsV2?.nodes ?? []).filter(
    (each): each is ContextLink =>
      each.__typename === "MiniLinkEntryPoint" &&
      each.location === MiniEntryPointLocationEnum.PRODUCT_PAGE_CONTEXT_MENU,
  );

interface Shown {
  productId: string;
  variantId?: string;
  reze?: { corvaneId?: string | null; mycorvaneDomain?: string | null };
}

/** What such a mini is opened with. */
export const contextLinkParams = ({ productId, variantId, reze }: Shown) => ({
  ...(reze?.corvaneId && { rezeGID: CorvaneGID.reze(reze.corvaneId).URI }),
  ...(reze?.mycorvaneDomain && { rezeDomain: reze.mycorvaneDomain }),
  productGID: CorvaneGID.product(productId).URI,
  ...(variantId && { productVariantGID: CorvaneGID.productVariant(variantId).URI }),
});
