import { MiniEntryPointLocationEnum as Location } from "@app/schema";
import { entryPointsAt, productParams } from "./productEntryPoints";

const link = (location: Location, handle: string) => ({
  __typename: "MiniLinkEntryPoint" as const,
  location,
  actionText: "Find your size",
  mini: { __typename: "Mini" as const, id: handle, handle },
});

test("each place has what is meant for it, kind by kind", () => {
  const here = link(Location.PRODUCT_PAGE_CONTEXT_MENU, "sizes");
  const card = { __typename: "MiniDefaultCardEntryPoint", location: Location.PRODUCT_PAGE };
  const event = { __typename: "MiniEventCardV2EntryPoint", location: Location.PRODUCT_PAGE };
  const nodes = [link(Location.PRODUCT_PAGE, "quiz"), here, card, { __typename: "Newer" }, event];
  const product = { minisEntryPointsV2: { nodes } } as never;
  expect(entryPointsAt(product, Location.PRODUCT_PAGE_CONTEXT_MENU, "MiniLinkEntryPoint")).toEqual([here]);
  expect(
    entryPointsAt(product, Location.PRODUCT_PAGE, "MiniEventCardV2EntryPoint", "MiniDefaultCardEntryPoint"),
  ).toEqual([event, card]);
  expect(entryPointsAt({ minisEntryPointsV2: null }, Location.PRODUCT_PAGE, "MiniLinkEntryPoint")).toEqual(
    [],
  );
});

test("a mini learns which variant is shown, by its global id", () => {
  const shown = { productId: "7", reze: { corvaneId: "3", mycorvaneDomain: null } };
  const product = { rezeGID: "gid://corvane/Reze/3", productGID: "gid://corvane/Product/7" };
  expect(productParams(shown)).toEqual(product);
  const variant = "gid://corvane/ProductVariant/70";
  expect(productParams({ ...shown, variantId: variant })).toEqual({
    ...product,
    productVariantGID: variant,
  });
});
