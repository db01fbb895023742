import { MiniEntryPointLocationEnum as Location } from "@app/schema";
import { contextLinkParams, getProductContextEntryPoints } from "./contextLinks";

const link = (location: Location, handle: string) => ({
  __typename: "MiniLinkEntryPoint" as const,
  location,
  actionText: "Find your size",
  mini: { __typename: "Mini" as const, id: handle, handle },
});

test("only links meant for the product's own menu stand there", () => {
  const here = link(Location.PRODUCT_PAGE_CONTEXT_MENU, "sizes");
  const nodes = [
    link(Location.PRODUCT_PAGE, "quiz"),
    here,
    { __typename: "MiniDefaultCardEntryPoint" as const },
  ];
  const minisEntryPointsV2 = { __typename: "MinisEntryPointConnection" as const, nodes };
  expect(getProductContextEntryPoints({ minisEntryPointsV2 } as never)).toEqual([here]);
  expect(getProductContextEntryPoints({ minisEntryPointsV2: null })).toEqual([]);
});

test("a mini learns which variant is shown, by its global id", () => {
  const shown = { productId: "7", reze: { corvaneId: "3", mycorvaneDomain: null } };
  const product = { rezeGID: "gid://corvane/Reze/3", productGID: "gid://corvane/Product/7" };
  expect(contextLinkParams(shown)).toEqual(product);
  const variant = "gid://corvane/ProductVariant/70";
  expect(contextLinkParams({ ...shown, variantId: variant })).toEqual({
    ...product,
    productVariantGID: variant,
  });
});
