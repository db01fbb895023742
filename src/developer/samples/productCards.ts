import {
  OverlayItemKind,
  OverlayItemPosition,
  ProductCardDisplayOption as Show,
  type StorefrontProductVariant,
} from "@app/schema";
import { getDisplayHints } from "@/features/feed/products/displayHints";
import { toOverlayItems } from "@/features/feed/products/overlayItems";
import { type ProductInput, toProduct } from "@/features/feed/products/toProduct";
import type { ProductVariant, ServerContentNode } from "@/features/feed/serverTypes";
import { CardSize } from "@/features/feed/sizes/cardSize";
import type { ContentNode } from "@/features/feed/types";
import {
  mockDiscoveryProduct,
  mockProductWithTovoCashIncentive,
  mockReze,
  mockTovoCashIncentiveOffer,
  usd,
} from "./discoveryProducts";
import { faker } from "./generator";
import { SAMPLE_IMAGE_URL } from "./images";
import type { Sample } from "./Sample";

// As the server answers them

export const createOverlayItem = (kind: OverlayItemKind, position: OverlayItemPosition) => ({
  __typename: "OverlayItem" as const,
  kind,
  position,
});
export const createOfferOverlay = () =>
  createOverlayItem(OverlayItemKind.OFFER, OverlayItemPosition.TOP_LEFT);

const hints = (...options: Show[]) => ({ __typename: "ProductCardDisplayHints" as const, options });

type ServerCard<Kind extends "ProductCard" | "ProductVariantCard" | "ProductDetailsCard"> =
  ServerContentNode<Kind>;

export const createServerProductCard = (
  overrides: Partial<ServerCard<"ProductCard">> = {},
): ServerCard<"ProductCard"> => ({
  __typename: "ProductCard",
  displayHints: hints(Show.REZE_NAME, Show.PRICE),
  overlayItems: [],
  product: { ...mockProductWithTovoCashIncentive, id: faker.string.uuid() },
  ...overrides,
});

/** As a card shows it. The one of a product's page is in `productVariants`. */
export const createProductVariant = (overrides: Partial<ProductVariant> = {}) => ({
  __typename: "StorefrontProductVariant" as const,
  product: { ...mockDiscoveryProduct, id: faker.string.uuid() },
  id: faker.string.uuid(),
  title: "Test Variant",
  price: usd("100"),
  compareAtPrice: usd("150"),
  inDefaultProductList: true,
  availableForSale: true,
  variantImage: {
    __typename: "StorefrontVariantImage" as const,
    id: faker.string.uuid(),
    image: {
      __typename: "Image" as const,
      url: SAMPLE_IMAGE_URL,
      altText: "Test Variant Image",
      height: 100,
      width: 100,
      sensitive: false,
      thumbhash: "123",
    },
  } satisfies Sample<StorefrontProductVariant["variantImage"]>,
  productLists: [],
  ...overrides,
});

export const createServerProductVariantCard = (
  overrides: Partial<ServerCard<"ProductVariantCard">> = {},
): ServerCard<"ProductVariantCard"> => ({
  __typename: "ProductVariantCard",
  displayHints: hints(Show.REZE_NAME, Show.PRICE),
  overlayItems: [],
  productVariant: createProductVariant(),
  ...overrides,
});

export const createServerProductDetailsCard = (
  overrides: Partial<ServerCard<"ProductDetailsCard">> = {},
): ServerCard<"ProductDetailsCard"> => ({
  __typename: "ProductDetailsCard",
  displayHints: hints(Show.REZE_NAME, Show.PRICE),
  overlayItems: [],
  product: { ...mockProductWithTovoCashIncentive, id: faker.string.uuid(), reze: mockReze },
  ...overrides,
});

const reviewAnalytics = {
  __typename: "DiscoveryReviewAnalytics",
  count: 987654321,
  averageRating: 3.4,
} as const;

/** With all that fits on a card and below it. */
export const createProductCardMaximumBadging = () =>
  createServerProductCard({
    displayHints: hints(Show.REVIEWS, Show.PRICE, Show.TITLE, Show.REZE_NAME),
    overlayItems: [
      createOfferOverlay(),
      createOverlayItem(OverlayItemKind.FAVOURITE, OverlayItemPosition.BOTTOM_RIGHT),
    ],
    product: { ...mockDiscoveryProduct, tovoCashIncentive: mockTovoCashIncentiveOffer, reviewAnalytics },
  });

export const createProductCardReviews = () =>
  createServerProductCard({
    displayHints: hints(Show.REVIEWS, Show.PRICE, Show.TITLE),
    product: { ...mockDiscoveryProduct, reviewAnalytics },
  });

// As the feed's views draw them

export const firstPlace = { xPos: 0, yPos: 0, absoluteYPos: 0 };
export const mediumSize = { cardSize: CardSize.M };

type SectionData = Partial<Omit<ProductInput, "product">>;

interface ProductCardOptions {
  discoveryProductData?: Partial<ServerCard<"ProductCard">>;
  sectionData?: SectionData;
  cardSize?: CardSize;
  overrides?: Partial<ContentNode<"ProductCard">>;
}

export function createProductCard({
  discoveryProductData,
  sectionData,
  cardSize = CardSize.M,
  overrides,
}: ProductCardOptions = {}): ContentNode<"ProductCard"> {
  const card = createServerProductCard(discoveryProductData);
  return {
    ...card,
    ...firstPlace,
    cardSize,
    product: toProduct({ product: card.product ?? mockDiscoveryProduct, ...sectionData }),
    ...getDisplayHints(card.displayHints),
    ...overrides,
  };
}

export function createProductVariantCard(
  serverOverrides: Partial<ServerCard<"ProductVariantCard">> = {},
  overrides: Partial<ContentNode<"ProductVariantCard">> = {},
): ContentNode<"ProductVariantCard"> {
  const card = createServerProductVariantCard(serverOverrides);
  const variant = card.productVariant;
  const product = variant?.product ?? mockDiscoveryProduct;
  const overlayItems = toOverlayItems(product, card.overlayItems, CardSize.M);
  return {
    ...card,
    ...firstPlace,
    ...mediumSize,
    ...getDisplayHints(card.displayHints),
    product: toProduct({ product, variant, overlayItems }),
    ...overrides,
  };
}

interface DetailsOptions {
  data?: Partial<ServerCard<"ProductDetailsCard">>;
  sectionData?: SectionData;
}

export function createProductDetailsCard({
  data,
  sectionData,
}: DetailsOptions = {}): ContentNode<"ProductDetailsCard"> {
  const product = createServerProductDetailsCard(data).product ?? mockDiscoveryProduct;
  const reze = product.reze && { ...product.reze, featuredIn: [] };
  return {
    __typename: "ProductDetailsCard",
    displayHints: hints(Show.REZE_NAME, Show.PRICE),
    ...firstPlace,
    cardSize: CardSize.M,
    product: {
      ...toProduct({ product: { ...product, reze }, ...sectionData }),
      productImages: product.images ?? [],
    },
  };
}
