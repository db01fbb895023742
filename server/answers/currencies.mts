import { currencies, currencyOf, preferCurrency, priceFor } from "../currencies.mts";
import type { Money } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";

/** Whose money is what things cost now. What was paid, is owed or given stays in the currency of then. */
const priced = new Set([
  "AutomaticDiscount",
  "CartAutomaticDiscountAllocation",
  "CartCodeDiscountAllocation",
  "CartCost",
  "CartCustomDiscountAllocation",
  "CartLineCost",
  "CartMetadata",
  "DiscoveryProduct",
  "MarketplaceProduct",
  "PriceRange",
  "ProductVariant",
  "SellingPlanAdjustmentValue",
  "SellingPlanAllocation",
  "ShippingFacts",
  "StorefrontProductVariant",
]);

const moneyField =
  (field: keyof Money): Answers[string][string] =>
  (money: Money, _, { user }, { path }) =>
    (priced.has(path.prev?.typename ?? "") ? priceFor(user, money) : money)[field];

const answers: Answers = {
  Query: { currencies: () => currencies },

  User: { preferredPricingCurrency: (user: User) => ({ currency: currencyOf(user) }) },

  Mutation: {
    userSetPreferredPricingCurrency: (_, { currencyCode }: { currencyCode: string }, { user }) =>
      preferCurrency(user, currencyCode)
        ? { user }
        : { user, userErrors: [{ message: "Prices can't be shown in this currency." }] },
  },

  MoneyV2: { amount: moneyField("amount"), currencyCode: moneyField("currencyCode") },
};
export default answers;
