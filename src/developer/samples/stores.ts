import { type Policies, type Reze, RezeInAppVisibilityStatus, type VisualTheme } from "@app/schema";
import { CDN_ORIGIN } from "@/core/endpoints";
import { faker, randomInteger, randomWords } from "./generator";
import { createMoneyV2Response } from "./money";
import type { Sample } from "./Sample";
import { createVisualTheme } from "./visualThemes";

export const createRezeResponse = ({
  id = faker.string.numeric(9),
  name = randomWords(3),
  corvaneId = faker.string.numeric(9),
  followedByMe = true,
  nativeProductPagesEnabled = true,
}: Sample<Reze> = {}) =>
  ({
    __typename: "Reze",
    id,
    name,
    corvaneId,
    followedByMe,
    nativeProductPagesEnabled,
    featuredIn: [],
  }) satisfies Sample<Reze>;

export const createFavoriteRezeResponse = ({
  id = faker.string.uuid(),
  name = randomWords(3),
  corvaneId = faker.string.uuid(),
  nativeProductPagesEnabled = true,
}: Sample<Reze> = {}) =>
  ({ __typename: "Reze", id, name, corvaneId, nativeProductPagesEnabled }) satisfies Sample<Reze>;

interface PolicyAddresses {
  shippingPolicyUrl?: string;
  returnPolicyUrl?: string;
}

export const createStorefrontPolicies = ({
  shippingPolicyUrl = faker.internet.url(),
  returnPolicyUrl = faker.internet.url(),
}: PolicyAddresses = {}) =>
  ({
    __typename: "Policies",
    shippingPolicy: { __typename: "Policy", embedUrl: shippingPolicyUrl },
    returnPolicy: { __typename: "Policy", embedUrl: returnPolicyUrl },
  }) satisfies Sample<Policies>;

/** The store of a product's page. */
export const createStorefrontReze = ({
  id = randomInteger(),
  name = randomWords(3),
  corvaneId = randomInteger(),
  offers = [],
  policies = createStorefrontPolicies(),
  visualTheme = createVisualTheme({ id }),
  tovoCashIncentive,
}: Sample<Reze> = {}) =>
  ({
    __typename: "Reze",
    id,
    name,
    corvaneId,
    offers,
    policies,
    visualTheme,
    rezeNetwork: true,
    tovoCashIncentive,
    nativeProductPagesEnabled: true,
    nativeSubscriptionsEnabled: true,
    storeEligible: true,
    referral: false,
    featuredIn: [],
    productReviewAnalytics: {
      __typename: "RezeProductReviewAnalytics",
      totalProductReviews: 5,
      totalProductRatings: 5,
    },
    tovoCashCampaignValue: { __typename: "MoneyV2", amount: "11.99", currencyCode: "CAD" },
    inAppVisibilityStatus: RezeInAppVisibilityStatus.VISIBLE_AND_DISCOVERABLE,
  }) satisfies Sample<Reze, "storeEligible">;

/** The store of what a card knows of a product. */
export const createPartialProductReze = () =>
  ({
    __typename: "Reze",
    id: randomInteger(),
    name: randomWords(3),
    offers: [],
    policies: createStorefrontPolicies(),
    visualTheme: createVisualTheme({ id: randomInteger() }),
    rezeNetwork: true,
    tovoCashOffer: {
      __typename: "TovoCashOffer",
      id: faker.string.uuid(),
      offer: createMoneyV2Response(),
    },
    nativeProductPagesEnabled: true,
    storeEligible: true,
    featuredIn: [],
    productReviewAnalytics: { __typename: "RezeProductReviewAnalytics", totalProductReviews: 5 },
  }) satisfies Sample<Reze, "storeEligible" | "tovoCashOffer">;

const visualTheme = {
  __typename: "VisualTheme",
  id: "visual-theme-1",
  logoImage: { __typename: "Image", url: `${CDN_ORIGIN}/cdn/category-1?width=80&height=80` },
  heroImage: { __typename: "Image", url: `${CDN_ORIGIN}/cdn/category-2?width=600&height=100` },
  description: "Test reze description here",
} satisfies Sample<VisualTheme, "heroImage">;

const lastPage = { __typename: "PageInfo", endCursor: "X", hasNextPage: false };
const noOrders = { __typename: "OrderConnection", nodes: [] };

/** Answers by the name of their query. */
export const ShopsListMocks = {
  queries: {
    shops: {
      shops: {
        __typename: "Shops",
        nodes: [
          {
            __typename: "Reze",
            id: "1",
            name: "Test reze",
            visualTheme,
            mostRecentOrder: {
              __typename: "Order",
              id: "7",
              createdAt: "2019-09-31T12:00:00Z",
              trackers: {
                __typename: "TrackerConnection",
                nodes: [{ __typename: "Tracker", id: "2", emailDate: "2019-09-31T12:00:00Z" }],
              },
            },
            previewOrders: [{ __typename: "Order", id: "7", products: [] }],
          },
        ],
        pageInfo: lastPage,
      },
    },
  },
};

export const RezeProfileMocks = {
  queries: {
    reze: {
      reze: {
        __typename: "Reze",
        id: "1",
        name: "Test reze",
        visualTheme,
        websiteUrl: "test-reze.example",
        contacts: [
          { __typename: "Contact", id: "1", method: "facebook", methodTarget: "https://www.facebook.com" },
          { __typename: "Contact", id: "2", method: "twitter", methodTarget: "https://www.twitter.com" },
          { __typename: "Contact", id: "3", method: "chat", methodTarget: "https://chat.example" },
        ],
        recommendedProducts: { __typename: "RecommendedProductConnection", nodes: [] },
        activeFulfilledOrders: noOrders,
        activeFulfillableOrders: noOrders,
        inactiveFulfilledOrders: { ...noOrders, pageInfo: lastPage },
      },
    },
  },
};
