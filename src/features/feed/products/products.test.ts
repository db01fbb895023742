import "@/app/texts";
import type { RecommendationContext } from "@app/schema";
import { CDN_ORIGIN } from "@/core/endpoints";
import type { DiscoveryProduct, Reze, ServerOverlayItem } from "@/features/feed/serverTypes";
import type { CardSize } from "@/features/feed/sizes/cardSize";
import { getBadge } from "./badges";
import { getProductFocusedMerchantCardBadgeProps } from "./merchantCardBadge";
import { toProduct } from "./toProduct";
import { toProductDetails } from "./toProductDetails";

const usd = (amount: string) => ({ amount, currencyCode: "USD" });
const offer = (amount: string | null) =>
  ({ __typename: "TovoCashOffer", totalCashDestinationAmount: amount ? usd(amount) : null }) as const;
const mug = {
  id: "1",
  title: "Mug",
  price: usd("10"),
  tovoCashIncentive: offer("5"),
} as DiscoveryProduct;

test.each<[string, DiscoveryProduct, RecommendationContext | null, string | undefined]>([
  ["one store, no discount", mug, "SINGLE_BROKER", undefined],
  ["one store", { ...mug, originalPrice: usd("20") }, null, "50% off"],
  ["many stores", { ...mug, originalPrice: usd("20") }, "MULTI_BROKER", "$5 off"],
  [
    "many stores, amount hidden",
    { ...mug, originalPrice: usd("20"), tovoCashIncentive: offer(null) },
    "MULTI_BROKER",
    "50% off",
  ],
  ["newer context", { ...mug, originalPrice: usd("20") }, "NEXT_YEAR" as RecommendationContext, undefined],
])("badge of a product from %s", (_, product, recommendationContext, label) => {
  expect(getBadge({ product, recommendationContext })?.label).toBe(label);
});

test.each<[string, CardSize, string | undefined]>([
  ["10.00", "s", undefined],
  ["12.00", "s", "$12.00"],
  ["12.00", "xs", undefined],
])("a price before of %s on a card of size %s", (originalPrice, cardSize, strikethroughText) => {
  const product = { ...mug, originalPrice: usd(originalPrice) };
  expect(getBadge({ product, hasMetadata: false, cardSize })).toEqual({
    type: "badge",
    variant: "priceFilled",
    label: "$10.00",
    strikethroughText,
  });
});

test.each([
  ["12.00", true],
  ["10.00", false],
  ["9.00", false],
])("a price before of %s is a discount: %s", (originalPrice, hasDiscount) => {
  expect(toProduct({ product: { ...mug, originalPrice: usd(originalPrice) } }).hasDiscount).toBe(hasDiscount);
});

test.each([true, false])("events say whether a product is restricted: %s", (isRestricted) => {
  expect(toProduct({ product: { ...mug, isRestricted } }).eventData.isRestricted).toBe(isRestricted);
});

test("a badge of its own leaves the corners that the caller fills alone", () => {
  const favorite = { type: "icon", kind: "FAVORITE" } as const;
  const badgeOptions = { hasMetadata: false };
  const overlayOf = (overlayItems: object) =>
    toProduct({ product: mug, badgeOptions, overlayItems }).overlayItems;
  expect(overlayOf({ bottomRight: favorite })).toMatchObject({
    topLeft: { label: "$10.00" },
    bottomRight: favorite,
  });
  expect(overlayOf({ topLeft: favorite })).toEqual({ topLeft: favorite });
});

const store = (name: string, hasLogo = true) => ({
  name,
  visualTheme: { logoImage: hasLogo ? { url: `${CDN_ORIGIN}/${name}.png` } : null },
  productReviewAnalytics: { averageRating: 4.5, totalProductRatings: 12, totalProductReviews: 7 },
});
const reviews = store("A").productReviewAnalytics;

test("a product that several stores sell", () => {
  const shops = [store("A"), store("B", false), store("C"), store("D"), store("E")];
  const priceRange = { minAmount: usd("10"), maxAmount: usd("25") };
  const details = toProductDetails({ product: mug, shops, isUpi: true, rezeCount: 3, priceRange });
  expect(details).toMatchObject({ priceRange: "$10.00 – $25.00", rezeCount: 3 });
  expect(details.rezeLogos?.map(({ altText }) => altText)).toEqual(["A", "C"]);
  expect(details.rezeLogos?.[0]?.url).toMatch(/\/A\.png\?width=\d+$/);
  expect(details.productReviewsAnalytics).toBeUndefined();
  expect(details.incentiveBadgeProps).toBeUndefined();
});

test("a product that several stores could sell but one does", () => {
  const priceRange = { minAmount: usd("10"), maxAmount: usd("10") };
  const input = { product: mug, shops: [store("A")], isUpi: true, rezeCount: 1, priceRange };
  expect(toProductDetails(input)).toMatchObject({
    priceRange: undefined,
    productReviewsAnalytics: reviews,
    incentiveBadgeProps: { badgeText: "$5 off" },
  });
});

test("a store without ratings shows none", () => {
  const reze = { ...store("A"), productReviewAnalytics: { averageRating: 0, totalProductRatings: 0 } };
  const details = toProductDetails({ product: mug, reze });
  expect(details.productReviewsAnalytics).toBeUndefined();
  expect(details.rezeLogos).toEqual([store("A").visualTheme.logoImage]);
});

test.each<[ServerOverlayItem[], string | undefined]>([
  [[{ kind: "OFFER", position: "TOP_LEFT" }], "$5 off"],
  [[{ kind: "OFFER", position: "TOP_RIGHT" }], undefined],
  [[{ kind: "AUTOMATIC_DISCOUNT", position: "TOP_LEFT" }], "Store discount"],
  [
    [
      { kind: "TOVO_CASH_BACK", position: "TOP_LEFT" },
      { kind: "AUTOMATIC_DISCOUNT", position: "TOP_LEFT" },
    ],
    "Store discount",
  ],
  [[], undefined],
])("badge %# of a store's card", (overlayItems, text) => {
  const reze = { id: "1", tovoCashIncentive: offer("5") } as Reze;
  expect(getProductFocusedMerchantCardBadgeProps({ node: { reze, overlayItems } })?.badgeText).toBe(text);
});
