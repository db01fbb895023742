import type { MarketplaceProductFragment } from "@app/minis-sdk";
import { transformMarketplaceProductsToProduct } from "./marketplace";
import { transformToOrder } from "./orders";
import type { MinisOrderFragment, MinisProductFragment } from "./records.generated";

const mug = {
  id: "5",
  title: "Mug",
  images: [{ url: "mug.png" }, { url: "handle.png" }],
  reze: { id: "9", corvaneId: "70001", name: "Kiln" },
  defaultVariantId: "51",
  inDefaultProductList: true,
} as MinisProductFragment;

test("an order names what partners know, and its products can be saved", () => {
  const items = [{ productTitle: "Mug", discoveryProduct: mug }, { productTitle: "Gone" }];
  const order = { id: "1", corvaneOrderId: "8001", lineItems: { nodes: items }, reze: mug.reze };
  const mini = transformToOrder(order as MinisOrderFragment);
  expect(mini).toMatchObject({
    id: "gid://corvane/Order/8001",
    lineItems: [{ productTitle: "Mug", quantity: 0 }],
    reze: { id: "gid://corvane/Reze/70001", reviewAnalytics: { reviewCount: 0 } },
  });
  expect(mini.lineItems[0]?.product).toMatchObject({
    id: "gid://corvane/Product/5",
    defaultVariantId: "gid://corvane/ProductVariant/51",
    reze: { id: "gid://corvane/Reze/70001" },
    featuredImage: { url: "mug.png" },
    isFavorited: true,
  });
});

test.each<[string, Partial<MarketplaceProductFragment>, boolean]>([
  ["the chosen variant is a favourite", { selectedVariant: { id: "2", isFavorited: true } }, true],
  ["another than the chosen one is", { selectedVariant: { id: "2", isFavorited: false } }, false],
  ["nobody knows of the chosen one", { selectedVariant: { id: "2", isFavorited: null } }, true],
])("a web page's product when %s", (_, variants, isFavorited) => {
  const isFavourite = isFavorited && !variants.selectedVariant?.isFavorited;
  const product = { id: "p", defaultVariant: { id: "1", isFavorited: isFavourite }, ...variants };
  const list = [null, { __typename: "GiftCard" }, { __typename: "MarketplaceProduct", ...product }];
  expect(transformMarketplaceProductsToProduct(list)).toMatchObject([
    { id: "p", defaultVariantId: "1", isFavorited, price: { amount: "0", currencyCode: "USD" } },
  ]);
});
