import type {
  Image,
  MinisEntryPointConnection,
  ProductReviewConnection,
  ReviewAnalytics,
  StorefrontProduct,
} from "@app/schema";
import { WEB_SITES } from "@/core/endpoints";
import { faker, randomInteger, randomWords } from "./generator";
import { createProductMedia } from "./productMedia";
import {
  createConnection,
  createStorefrontProductVariant,
  createVariantsAndOptions,
} from "./productVariants";
import { createReviews } from "./reviews";
import type { Sample } from "./Sample";
import { createStorefrontReze } from "./stores";

export const createStorefrontProductReviewAnalytics = ({
  totalReviews = 20,
  averageRating = 4.5,
  totalRatings = 25,
}: Sample<ReviewAnalytics> = {}) =>
  ({
    __typename: "ReviewAnalytics",
    totalReviews,
    averageRating,
    totalRatings,
    totals: {
      __typename: "ReviewAnalyticsRatingTotals",
      fiveStars: 5,
      fourStars: 4,
      threeStars: 4,
      twoStars: 4,
      oneStar: 4,
    },
  }) satisfies Sample<ReviewAnalytics>;

export const createMinisEntryPointsV2 = () =>
  ({ __typename: "MinisEntryPointConnection", nodes: [] }) satisfies Sample<MinisEntryPointConnection>;

const createMediaConnection = () => ({
  __typename: "StorefrontMediaContentConnection" as const,
  nodes: createProductMedia(),
});

const createProductReviews = () =>
  ({
    __typename: "ProductReviewConnection",
    totalCount: 3,
    nodes: createReviews(3),
  }) satisfies Sample<ProductReviewConnection>;

type Unlisted = "gated" | "displayCustomizations";
type ProductOptions = Sample<Omit<StorefrontProduct, "options" | "variants">, Unlisted>;
type VariantsAndOptions = Partial<ReturnType<typeof createVariantsAndOptions>>;

/** The product as its page holds it: the variants are a plain list. */
export const createStorefrontProduct = (
  {
    id = randomInteger(),
    reze = createStorefrontReze(),
    gated = false,
    media = createMediaConnection(),
    title = faker.commerce.productName(),
    requiresSellingPlan = false,
    offers = [],
    shareUrl = `${WEB_SITES.app}/products/1`,
    reviews = createProductReviews(),
    description = randomWords(8),
    onlineStoreUrl = faker.internet.url(),
    descriptionHtml = "<html></html>",
    reviewAnalytics = createStorefrontProductReviewAnalytics(),
    availableForSale = true,
    minisEntryPointsV2 = createMinisEntryPointsV2(),
    quantityLimits,
    displayCustomizations,
  }: ProductOptions = {},
  variantsAndOptions: VariantsAndOptions | null = createVariantsAndOptions(),
) => ({
  __typename: "StorefrontProduct" as const,
  id,
  reze,
  gated,
  media,
  title,
  requiresSellingPlan,
  offers,
  shareUrl,
  reviews,
  description,
  onlineStoreUrl,
  descriptionHtml,
  reviewAnalytics,
  availableForSale,
  minisEntryPointsV2,
  quantityLimits,
  displayCustomizations,
  ...variantsAndOptions,
});

/** The product as the server answers it. */
export function createRawStorefrontProduct(...options: Parameters<typeof createStorefrontProduct>) {
  const product = createStorefrontProduct(...options);
  return {
    ...product,
    variants: createConnection(
      "StorefrontProductVariantConnection",
      product.variants?.map((variant) => createStorefrontProductVariant(variant)),
    ),
  } satisfies Sample<StorefrontProduct, Unlisted | "initialVariant">;
}

interface GroupItemOptions {
  color?: string;
  image?: Sample<Image> | null;
}

/** The same product in another colour. */
export const createProductGroupItem = ({ color, image = null }: GroupItemOptions) => ({
  __typename: "StorefrontProductGroupItem" as const,
  id: faker.string.uuid(),
  corvaneProductId: faker.string.uuid(),
  title: faker.commerce.productName(),
  onlineStoreUrl: faker.internet.url(),
  color,
  image,
});

const sampleSummary = JSON.stringify([
  { title: "hello world", body: "This is the body for the summary" },
  { title: "good price", body: "This product is very cheap" },
]);

export const createStorefrontProductSummarizedReviewsContent = ({
  id = "3",
  summary = sampleSummary,
} = {}) => ({
  __typename: "ProductReviewsSummarizedContent" as const,
  id,
  summary,
});
