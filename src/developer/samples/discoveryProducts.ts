/*
 * Holds constant records of a store, its products and the cash offers on them, which other samples
 * spread and adapt. They are built once, when the module loads, from the smaller records above
 * them. The spreads are shallow, so nested records such as the store are the same objects
 * everywhere, and changing one in place would change it for all. Random ids are drawn at load too,
 * from the shared generator.
 */
import {
  CurrencyCode,
  type DiscoveryProduct,
  type FlatAmountCashbackOffer,
  type Reze,
  type TovoAdMetadata,
  TovoAdType,
  type TovoCashCashbackIncentive,
  type TovoCashOffer,
} from "@app/schema";
import { CDN_ORIGIN } from "@/core/endpoints";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { faker } from "./generator";
import { createServerProductImageResponse } from "./images";
import { createMoneyV2 } from "./money";
import type { Sample } from "./Sample";

/**
 * Takes the amount as a decimal string, such as "3" or "280.00".
 */
export const usd = (amount: string) => ({
  __typename: "MoneyV2" as const,
  ...createMoneyV2({ amount, currencyCode: CurrencyCode.USD }),
});

/**
 * The second type argument lets `id` pass `satisfies`, which otherwise accepts only fields of the
 * schema's type. Both offers below hold this same object.
 */
const adMetadata = {
  __typename: "TovoAdMetadata",
  adType: TovoAdType.TOVO_CASH_OFFER,
  id: "ad-metadata-id",
  adResponseId: "ad response id",
  campaignHandle: "some campaign handle",
  campaignCountryCode: null,
} satisfies Sample<TovoAdMetadata, "id">;

/**
 * This incentive is a rate with a ceiling on the order amount, where the offer below is a fixed
 * total with a minimum order.
 */
export const mockTovoCashIncentiveCashback = {
  __typename: "TovoCashCashbackIncentive",
  ratePercentage: 20,
  maxApplicableOrderAmount: usd("3"),
} satisfies Sample<TovoCashCashbackIncentive>;

/**
 * The id is drawn once, so every product or store that carries this offer has the same one.
 */
export const mockTovoCashIncentiveOffer = {
  __typename: "TovoCashOffer",
  id: faker.string.uuid(),
  adMetadata,
  totalCashDestinationAmount: usd("7"),
  minimumOrderValue: usd("3"),
} satisfies Sample<TovoCashOffer, "id">;

export const mockFlatCashbackOffer = {
  __typename: "FlatAmountCashbackOffer",
  adMetadata,
  cashbackAmount: usd("7"),
  minimumOrderValue: usd("3"),
} satisfies Sample<FlatAmountCashbackOffer>;

/** A store as the feed's cards read it. */
export const mockReze = {
  __typename: "Reze",
  id: "1234",
  name: "Petalwork",
  corvaneId: "12345",
  websiteUrl: null,
  followedByMe: false,
  featuredIn: [],
  nativeProductPagesEnabled: false,
  tovoCashIncentive: null,
  visualTheme: {
    __typename: "VisualTheme",
    id: "1234",
    featuredImages: [],
    logoImage: createReducedImageFromUrl(`${CDN_ORIGIN}/cdn/petalwork-logo?format=png`),
  },
} satisfies Sample<Reze>;

/**
 * Has no incentive, so the variants below need to set just that field. `satisfies` checks the
 * names but keeps the exact type, which lets code that spreads the record rely on its fields being
 * there.
 */
export const mockDiscoveryProduct = {
  __typename: "DiscoveryProduct",
  id: "regular product id",
  title: "Regular Product",
  url: "https://petalwork.example/products/regular?user_id=1&utm_source=tovo_app",
  shareUrl: null,
  images: [createServerProductImageResponse()],
  price: { __typename: "MoneyV2", ...createMoneyV2({ amount: "280.00" }) },
  originalPrice: null,
  offers: [],
  reze: mockReze,
  reviewAnalytics: null,
  tovoCashIncentive: null,
  isRestricted: false,
  referral: false,
  inDefaultProductList: false,
  isProductDiscoveryEligible: true,
  defaultVariantId: faker.string.uuid(),
  numberOfVariants: faker.number.int({ min: 1, max: 5 }),
  universalProductId: null,
  productLists: [],
} satisfies Sample<DiscoveryProduct, "numberOfVariants">;

/**
 * Keeps the id of the plain product, as does the next one. A list that holds several of them needs
 * ids of its own if it uses them as keys.
 */
export const mockProductWithTovoCashIncentive = {
  ...mockDiscoveryProduct,
  tovoCashIncentive: mockTovoCashIncentiveOffer,
};
export const mockProductWithTovoCashIncentiveCashback = {
  ...mockDiscoveryProduct,
  tovoCashIncentive: mockTovoCashIncentiveCashback,
};
