import { MiniEntryPointLocationEnum } from "@app/schema";
import type { EntryPoint, EntryPointOf } from "@/features/mini-entry-points/context";
import { useProductDetails } from "@/features/product/context";
import { CorvaneGID } from "@/navigation/links/globalIds";
import { entryPointOwnerToEntryPointParams } from "@/shop/minis/entry-points/openingOf";
import type { MiniEntryPointParams } from "@/shop/minis/miniAppParams";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import type { ProductEntryPointsFragment } from "./productEntryPoints.generated";

type Kind = EntryPoint["__typename"];
type Product = Partial<ProductEntryPointsFragment>;

/** Those of these kinds that belong there, kind by kind. */
export const entryPointsAt = <Wanted extends Kind>(
  product: Product | undefined,
  location: MiniEntryPointLocationEnum,
  ...kinds: Wanted[]
) =>
  kinds.flatMap((kind) =>
    (product?.minisEntryPointsV2?.nodes ?? []).filter(
      (each): each is EntryPointOf<Wanted> =>
        each.__typename === kind && "location" in each && each.location === location,
    ),
  );

/** The ways into minis that stand on the product's page. A page within a mini leads to no other. */
export function useProductEntryPoints<Wanted extends Kind>(
  kinds: readonly Wanted[],
  location: MiniEntryPointLocationEnum = MiniEntryPointLocationEnum.PRODUCT_PAGE,
) {
  const { product } = useProductDetails();
  const { isRenderedInMini } = useMiniAppContext();
  return isRenderedInMini ? [] : entryPointsAt(product.value, location, ...kinds);
}

interface Shown {
  productId: string;
  variantId?: string;
  reze?: { corvaneId?: string | null; mycorvaneDomain?: string | null };
}

/** What a mini is told of the page. */
export const productParams = ({ productId, variantId, reze }: Shown): MiniEntryPointParams => ({
  ...entryPointOwnerToEntryPointParams({ __typename: "DiscoveryProduct", id: productId, reze }),
  ...(variantId && { productVariantGID: CorvaneGID.productVariant(variantId).URI }),
});
