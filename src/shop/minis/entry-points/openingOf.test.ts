import { type EntryPointOwner, entryPointDataOf, entryPointOwnerToEntryPointParams } from "./openingOf";

const page = { rezeGID: "gid://corvane/Reze/1", productVariantGID: "gid://corvane/ProductVariant/9" };

test.each<[string, EntryPointOwner | null, object]>([
  [
    "a product whose store has no number",
    { __typename: "DiscoveryProduct", id: "7", reze: { corvaneId: null, mycorvaneDomain: "a.example" } },
    { ...page, rezeDomain: "a.example", productGID: "gid://corvane/Product/7" },
  ],
  [
    "a store",
    { __typename: "Reze", id: "5", corvaneId: "3", mycorvaneDomain: null },
    { ...page, rezeGID: "gid://corvane/Reze/3" },
  ],
  ["a category", { __typename: "ProductTaxonomyNode", id: "c-1" }, { ...page, categoryGID: "c-1" }],
  ["another mini", { __typename: "Mini", id: "5" }, page],
  ["nobody", null, page],
])("what %s tells a mini wins over what the page knows", (_case, owner, params) => {
  expect(entryPointOwnerToEntryPointParams(owner, page)).toEqual(params);
});

test("only collections hand over their items", () => {
  const items = [{ externalId: "a" }];
  expect(entryPointDataOf({ __typename: "MiniLinkEntryPoint" }, "STORE_PAGE")).toEqual({
    location: "STORE_PAGE",
    type: "LINK",
  });
  expect(entryPointDataOf({ __typename: "MiniVideoCollectionV2EntryPoint", items }, "HOME_FEED")).toEqual({
    location: "HOME_FEED",
    type: "VIDEO_COLLECTION_V2",
    collectionItems: items,
  });
});
