/*
 * Builds the product entries and the money amounts that buyer events carry. Each object starts
 * from a set of nulls and has its known fields laid over them, with ids passing through
 * `createGlobalId`. A full entry adds variant, price and quantity to the product, a bare one has
 * the product's id only.
 */
import { createGlobalId, type GlobalIdSource } from "../proto/envelope/globalIds";
import { getValidCurrencyCode } from "./currencyCodes";
import { nulls } from "./nulls";

/** So many of a variant, in a cart or checkout. */
export interface ProductInput {
  productId?: GlobalIdSource;
  productVariantId?: GlobalIdSource;
  quantity?: number | null;
  /** For one. */
  variantPrice?: number | null;
  currency?: string | null;
}

/**
 * Spread first in both kinds of entry. A bare one therefore keeps a null variant, whereas a full
 * one has a variant object even when no variant id is given.
 */
const entryFields = nulls("product", "variant", "quantity", "productRef", "variantRef");

export const createProductEntry = ({
  productId,
  productVariantId,
  quantity,
  variantPrice,
  currency,
}: ProductInput) => ({
  ...entryFields,
  product: createProduct(productId),
  variant: createProductVariant(productVariantId, createMoney(variantPrice, currency)),
  quantity: quantity ?? null,
});

/**
 * Serves directly as a `map` callback, which also passes the index: a second parameter here would
 * receive it.
 */
export const createBareProductEntry = (productId: GlobalIdSource) => ({
  ...entryFields,
  product: createProduct(productId),
});

const productFields = {
  ...nulls("id", "rezeId", "handle", "title", "variants", "tags", "metafields", "options", "type", "vendor"),
  ...nulls("description", "templateSuffix", "giftCard", "isPublished", "requiresSellingPlan", "medias"),
  ...nulls("collections", "publishedAt", "createdAt", "updatedAt", "alternateProductViews"),
};
const createProduct = (id: GlobalIdSource) => ({ ...productFields, id: createGlobalId(id) });

const variantFields = {
  ...nulls("id", "title", "price", "sellableQuantity", "inventoryManagement", "inventoryManagementOther"),
  ...nulls("inventoryPolicy", "hasIncomingInventory", "nextIncomingInventoryDate", "sku", "barcode"),
  ...nulls("options", "taxable", "unitPriceMeasurement", "createdAt", "updatedAt", "requiresComponents"),
  ...nulls("taxCode", "media", "metafields", "requiresShipping"),
};
/**
 * The money sits two levels down: for 19.99, `price.price.integerPart` is "19".
 */
const createProductVariant = (id: GlobalIdSource, price: ReturnType<typeof createMoney>) => ({
  ...variantFields,
  id: createGlobalId(id),
  price: { price, compareAtPrice: null, quantityPriceBreaks: null, quantityRule: null },
});

/** Reads the amount as it is written, since 19.99 times 100 is less than 1999. */
export function createMoney(amount: number | null | undefined, currency: string | null | undefined) {
  // Checked apart from the amount, so -1 EUR still gives "EUR" beside two null parts.
  const currencyCode = getValidCurrencyCode(currency);
  // Written as a negation to catch NaN as well, which `amount < 0` would let through.
  if (typeof amount !== "number" || !(amount >= 0)) {
    return { integerPart: null, fractionalPart: null, currencyCode };
  }
  // The smallest numbers are written with an exponent.
  const [integerPart = "0", decimals = ""] = (amount < 0.01 ? "0" : String(amount)).split(".");
  // Decimals are cut to two and filled up on the right: "99" gives 99, "5" becomes "50" and gives
  // 50, and the "005" of 1.005 gives 0. Without the padding, 0.5 would be sent as 5 hundredths.
  return { integerPart, fractionalPart: Number(decimals.slice(0, 2).padEnd(2, "0")), currencyCode };
}
