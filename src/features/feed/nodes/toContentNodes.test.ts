import "@/app/texts";
import type { ServerSection } from "@/features/feed/serverTypes";
import { sessionExpired } from "./sessionExpired";
import { toContentNodes } from "./toContentNodes";

const nodesOf = (section: object) =>
  toContentNodes({
    section: { id: "section", ...section } as ServerSection,
    itemWidth: 160,
    itemRelativeYPos: 2,
    sectionAbsoluteYPos: 7,
  });
const card = { __typename: "ViewAllCard" };
const newer = { __typename: "CardOfNextYear" };
const cards = (count: number) => ({ nodes: Array(count).fill(card) });

test.each([
  ["a grid of two a row", { itemsPerRow: 2, items: cards(3) }, ["0 2 7", "1 2 7", "0 3 8"]],
  ["a grid that names no number", { itemsPerRow: 0, items: cards(3) }, ["0 2 7", "1 2 7", "0 3 8"]],
  ["a card after one left out", { items: { nodes: [card, newer, card] } }, ["0 2 7", "0 3 8"]],
  ["a shelf", { __typename: "ShelfSection", items: cards(3) }, ["0 2 7", "1 2 7", "2 2 7"]],
  ["a single card", { __typename: "SingleSection", item: card }, ["0 2 7"]],
  ["a single card that is missing", { __typename: "SingleSection", item: null }, []],
  ["an empty list", { items: { nodes: [] } }, []],
  ["a missing list", { items: null }, undefined],
])("places in %s", (_, section, places) => {
  const nodes = nodesOf({ __typename: "ListSection", ...section });
  expect(nodes?.map(({ xPos, yPos, absoluteYPos }) => `${xPos} ${yPos} ${absoluteYPos}`)).toEqual(places);
});

test("cards without what they are about are left out", () => {
  const nodes = [
    { __typename: "ShoppingEventCard", shoppingEvent: { handle: "spring", endDate: null } },
    { __typename: "ShoppingEventCard", shoppingEvent: { handle: "summer", endDate: "2030-07-01" } },
    { __typename: "ProductCard", product: null },
    { __typename: "ProductVariantCard", productVariant: { id: "1", product: null } },
  ];
  expect(nodesOf({ __typename: "ShelfSection", items: { nodes } })).toMatchObject([
    { shoppingEvent: { handle: "summer" } },
  ]);
});

test("a variant's card shows the variant, with what the server wants on it", () => {
  const usd = (amount: string) => ({ amount, currencyCode: "USD" });
  const item = {
    __typename: "ProductVariantCard",
    displayHints: {
      options: ["TITLE", "PRICE", "OPTION_OF_NEXT_YEAR"],
      lastPurchased: "2025-03-03T12:00:00Z",
    },
    overlayItems: [
      { kind: "OFFER", position: "TOP_LEFT" },
      { kind: "DISCOUNT", position: "TOP_LEFT" },
      { kind: "FAVOURITE", position: "BOTTOM_RIGHT" },
      { kind: "KIND_OF_NEXT_YEAR", position: "TOP_RIGHT" },
    ],
    productVariant: {
      id: "gid://corvane/ProductVariant/9",
      title: "Blue",
      price: usd("15"),
      compareAtPrice: usd("20"),
      inDefaultProductList: true,
      productLists: [{ id: "a" }, { id: "b" }],
      variantImage: { image: { url: "blue.png" } },
      product: {
        id: "1",
        title: "Mug",
        price: usd("50"),
        images: [{ url: "red.png" }],
        defaultVariantId: "gid://corvane/ProductVariant/8",
        reze: { id: "77", name: "Nordlys" },
      },
    },
  };
  const section = {
    __typename: "SingleSection",
    metadata: { itemSize: "SIZE_OF_NEXT_YEAR" },
    subject: { __typename: "ProductListSubject", productList: { id: "list", publicId: "public" } },
    item,
  };
  const [node] = nodesOf(section) ?? [];
  expect(node).toMatchObject({
    cardSize: "m",
    showTitle: true,
    showPrice: true,
    showReviews: false,
    product: {
      title: "Mug",
      variantTitle: "Blue",
      variantId: "gid://corvane/ProductVariant/9",
      price: "$15.00",
      originalPrice: "$20.00",
      hasDiscount: true,
      image: { url: "blue.png" },
      isFavorite: true,
      lastPurchasedDate: "Last bought Mar 3, 2025",
      productListSubject: { id: "list", publicId: "public" },
      overlayItems: {
        topLeft: { type: "badge", variant: "saleFilled", label: "25% off" },
        bottomRight: { type: "icon", kind: "FAVORITE" },
      },
      eventData: { brokerId: "77", sectionId: "section", isInMultipleLists: true },
    },
  });
  expect(node).not.toHaveProperty("product.overlayItems.topRight");
});

test("the fields of each kind", () => {
  const nodes = [
    { __typename: "RichText", blockHints: { backgroundStyle: "ELEVATED" } },
    { __typename: "RichText", blockHints: { backgroundStyle: "REASONING" } },
    { __typename: "RichText" },
    { __typename: "ProductFocusedMerchantCard", overlayItems: [] },
    { __typename: "ProductListItemCard" },
    { __typename: "ProductDetailsCard", product: { id: "1", images: [{ url: "mug.png" }] } },
    ...cards(1).nodes,
    { __typename: "ProductListItemCard" },
  ];
  expect(nodesOf({ __typename: "ShelfSection", items: { nodes } })).toMatchObject([
    { elevated: true },
    { elevated: false },
    { elevated: false },
    { badge: undefined },
    { xPos: 65, yPos: 20, rotation: "-15.76deg", zIndex: -1 },
    { xPos: 5, product: { productImages: [{ url: "mug.png" }] } },
    { xPos: 6 },
    { xPos: 0, yPos: 0, rotation: undefined },
  ]);
});

test("one error among others ends the feed's session", () => {
  const errors = [{ code: "INVALID_ARGUMENTS" }, { code: "SESSION_EXPIRED" }] as const;
  expect([errors, errors.slice(0, 1), [], undefined].map(sessionExpired)).toEqual([
    true,
    false,
    false,
    undefined,
  ]);
});
