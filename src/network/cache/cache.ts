import type { TypePolicies } from "@apollo/client";
import { possibleTypes } from "./possibleTypes.generated";
import { SavedCache } from "./SavedCache";

/** Objects without an identity of their own, of which each answer tells only some fields. */
const MERGED_TYPES = [
  "Image",
  "MoneyV2",
  "PayUserStatus",
  "DiscoveryProductConnection",
  "ShoppingFeedFollowingFeed",
  "PayTovoCashBalance",
  "FeedSectionConnection",
  "ContentNodeConnection",
  "StorefrontProductConnection",
  "Cart",
  "ProductCard",
  "MerchantCard",
  "FeedSectionMetaData",
  "SectionGeneralHeader",
  "SectionDisplayHints",
  "SubjectRezeSubject",
  "RezeSubject",
  "Eta",
  "DiscoveryReviewAnalytics",
  "OrderLineItemConnection",
  "ProductLineItem",
  "ProductVariantCard",
  "FlatAmountCashbackOffer",
  "TovoCashCashbackIncentive",
  "RezeProductReviewAnalytics",
  "MailingAddress",
  "ProductSearchModuleUniversalProductList",
  "BrandSettings",
  "ColorTheme",
  "HeaderTheme",
  "LogoTheme",
  "OrderManagementFeed",
  "InstallmentsDetails",
  "PaymentCard",
  "OfferedDiscount",
  "QuantityLimits",
  "ReviewAnalytics",
  "UserPrivacySettings",
];

// A product that leaves a list has fewer than before. Without this the client warns that some were lost.
const productLists = { merge: false };

const typePolicies: TypePolicies = {
  ...Object.fromEntries(MERGED_TYPES.map((name) => [name, { merge: true }])),
  DiscoveryProduct: { fields: { productLists } },
  StorefrontProductVariant: { merge: true, fields: { productLists } },
  UniversalProduct: {
    // Without the id the product stays inside the object that names it, like others without one.
    keyFields: (_, { readField }) => (readField("productId") ? ["productId"] : false),
  },
  // Its id names a version of the feed. The recommendations of two products can share it.
  Feed: { keyFields: false, merge: true },
  Reze: { fields: { policies: { merge: true } } },
  // Sections that were put off stand beside the page's own. All other arguments tell of the same feed.
  Order: { fields: { orderManagementFeed: { keyArgs: ["deferredSectionIds"] } } },
  // These get shorter too.
  BuyerProfile: { fields: { attributes: { merge: false }, memories: { merge: false } } },
  Country: { keyFields: ["code"] },
  Currency: { keyFields: ["isoCode"] },
  // Their ids come again with other contents: in another search, store or variant.
  ProductSearchModule: { keyFields: false },
  StoreNavigationItem: { keyFields: false },
  StoreCategory: { keyFields: false },
  ReviewedProduct: { keyFields: false },
  Query: {
    fields: {
      availableClientConnections: { merge: false },
      buyerProfiles: { merge: false },
      establishedClientConnections: { merge: false },
      webauthnCredentials: { merge: false },
      // Lists that grow page by page stay the same ones, whatever their length.
      buyAgainProducts: { keyArgs: false },
      carts: { keyArgs: false },
      deliveriesOrdersList: { keyArgs: ["archived", "past", "searchQuery", "sortBy"] },
      promotions: {
        // Each screen has its own, whatever else it asks for.
        keyArgs: (_, { variables }) =>
          `${variables?.__operationName || "default"}:${variables?.screenName || "default"}`,
      },
      // The session only tells the server who asks.
      rezeTypeahead: { keyArgs: ["brokerId", "query", "first", "recentSearches"] },
    },
  },
};

/** Every answer of the server, shared by all clients for the life of the app. */
export const cache = new SavedCache({ possibleTypes, typePolicies });
