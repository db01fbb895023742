import { type Image, type LineItem, type ProductReview, ReviewableStatus, type Reze } from "@app/schema";
import { CDN_ORIGIN } from "@/core/endpoints";
import { faker } from "./generator";
import { SAMPLE_THUMBHASH } from "./images";
import type { Sample } from "./Sample";

const RECORD_TITLE = "Songs for Slow Trains - The Harbour Lights";
const PHONE_CASE_TITLE = "Tide Phone Case - Slim / Navy";

const productAddress = (handle: string) =>
  `https://fernway.example/products/${handle}?user_id=1001&utm_source=tovo_app&list_generator=product_review`;

/** What all reviews have in common. */
const createReview = () =>
  ({
    id: faker.string.uuid(),
    reviewer: { id: "101", displayName: "Robin", __typename: "Reviewer" },
    syndicated: false,
    title: null,
    body: "Really wonderful music and the blah blah...",
    rating: 5,
    product: {
      id: "4108275613",
      image: {
        url: `${CDN_ORIGIN}/cdn/category-5`,
        __typename: "Image",
        height: 150,
        width: 150,
        sensitive: false,
        altText: "The Harbour Lights: Songs for Slow Trains",
        thumbhash: SAMPLE_THUMBHASH,
      },
      title: RECORD_TITLE,
      variantTitle: "",
      __typename: "ReviewedProduct",
    },
    submittedAt: "2022-08-30T14:31:20Z",
  }) satisfies Sample<ProductReview>;

export const generateMerchantReview = (syndicated = false) =>
  ({
    ...createReview(),
    syndicated,
    helpfulnessCount: 1,
    markedAsHelpfulByMe: false,
    reportedByMe: false,
    publishedVersion: {
      id: faker.string.uuid(),
      __typename: "ProductReviewVersion",
      merchantReply: "Thank you for your review!",
      merchantReplySubmittedAt: "2022-01-02T00:00:00.000Z",
      createdAt: "2022-01-01T00:00:00.000Z",
    },
    discoveryProduct: {
      id: "6810734592017",
      url: productAddress("songs-for-slow-trains"),
      title: RECORD_TITLE,
      __typename: "DiscoveryProduct",
      images: [] as Image[],
    },
    __typename: "ProductReview",
  }) satisfies Sample<ProductReview>;

export const createReviews = (count = 3) => Array.from({ length: count }, () => generateMerchantReview());

/** A store with a page of its reviews. There is always a next one. */
export const buildDisplayMerchantReviewsListData = (reviews: Sample<ProductReview>[]) => ({
  reze: {
    id: "1",
    name: "RezeName",
    websiteUrl: "https://fernway.example?myquery=value",
    nativeProductPagesEnabled: true,
    productReviewAnalytics: {
      totalProductReviews: 45,
      totalProductRatings: 67,
      averageRating: 260 / 67,
      __typename: "RezeProductReviewAnalytics",
    },
    productReviews: {
      totalCount: reviews.length,
      nodes: reviews,
      pageInfo: { hasNextPage: true, endCursor: "Ng", __typename: "PageInfo" },
      __typename: "ProductReviewConnection",
    },
    __typename: "Reze",
  } satisfies Sample<Reze>,
});

/** A store with the one review that was asked for. */
export const generateProductReviewById = () => ({
  reze: {
    id: "5820416",
    productReview: {
      ...createReview(),
      helpfulnessCount: 1,
      markedAsHelpfulByMe: false,
      reportedByMe: false,
      publishedVersion: {
        id: "3047192",
        merchantReply: "Thanks for shopping with us!",
        createdAt: "2023-01-23T16:56:55Z",
        __typename: "ProductReviewVersion",
      },
      discoveryProduct: {
        id: "7204518369025",
        url: productAddress("lighthouse-t-shirt"),
        title: "Lighthouse T-Shirt",
        images: [
          {
            url: `${CDN_ORIGIN}/cdn/category-2`,
            altText: "",
            height: 800,
            width: 807,
            sensitive: false,
            __typename: "Image",
            thumbhash: SAMPLE_THUMBHASH,
          },
        ],
        __typename: "DiscoveryProduct",
      },
      __typename: "ProductReview",
    },
    __typename: "Reze",
  } satisfies Sample<Reze>,
});

export const generateReviewableLineItem = (overrides: Sample<LineItem> = {}) =>
  ({
    id: "318204957",
    title: PHONE_CASE_TITLE,
    productTitle: PHONE_CASE_TITLE,
    variantTitle: "Navy",
    reviewableStatus: ReviewableStatus.REVIEWABLE,
    image: { __typename: "Image", url: `${CDN_ORIGIN}/cdn/category-4`, thumbhash: SAMPLE_THUMBHASH },
    __typename: "LineItem",
    totalPrice: { amount: "29.0", currencyCode: "USD", __typename: "MoneyV2" },
    ...overrides,
  }) satisfies Sample<LineItem>;

/** An order with one line, which can be reviewed when a review is given. */
export const createOrderStubData = ({ review }: { review?: Sample<ProductReview> | null }) => ({
  order: {
    id: "whatever order id",
    lineItems: {
      nodes: [
        {
          id: "9164028375",
          reviewableStatus: review ? ReviewableStatus.REVIEWABLE : ReviewableStatus.REVIEWED,
          productReview: review ?? null,
        },
      ],
    },
    reze: { id: "rezeId" },
  },
});

export const sampleSummarizedReviewsContent = () => ({
  __typename: "ProductReviewsSummarizedContent" as const,
  id: "123",
  summaries: [
    { title: "Easy to use", body: "Blends easily and adds just the right amount of color." },
    { title: "Smooth formula", body: "Creamy texture that blends flawlessly and feels hydrating." },
    { title: "Natural glow", body: "Gives a subtle and supernatural bronzed look on fair or light skin." },
  ],
});

interface ReviewsSummaryOptions {
  totalReviews?: number | null;
  totalRatings?: number | null;
  showReviewsSummary?: boolean;
}

export const createProductReviewsSummary = ({
  totalReviews,
  totalRatings,
  showReviewsSummary = true,
}: ReviewsSummaryOptions) => ({
  showReviewsSummary,
  totalReviews: totalReviews ?? 3,
  totalRatings: totalRatings ?? 3,
  rating: 5,
  sampleReviews: createReviews(totalReviews ?? undefined),
});

export const createEmptyProductReviewsSummary = () => ({
  showReviewsSummary: false,
  rating: 0,
  totalReviews: 0,
  totalRatings: 0,
  sampleReviews: [],
});

export const createProductReviewsSummaryWithOnlyRatings = () => ({
  showReviewsSummary: true,
  rating: 0,
  totalReviews: 0,
  totalRatings: 3,
  sampleReviews: [],
});
