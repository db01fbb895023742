/*
 * Turns the number of chosen products into the bundle's headline, measured against the tier that
 * needs the most. With 5% from one product and 12.5% from three, two chosen tell of 5% and hold
 * out 12.5%.
 */
import type { BundleConfig } from "./bundleConfig";

interface Progress {
  bundleConfig?: BundleConfig;
  selectedProductsCount: number;
}

/** Tells the discount that is reached, and the one that can be. */
export function useBundleTitle({ bundleConfig, selectedProductsCount: count }: Progress) {
  if (!bundleConfig) return "";
  const { productsCount, maxDiscount, getDiscount } = bundleConfig;
  if (count === 0) return `Add products to unlock up to ${maxDiscount}% off!`;
  if (count < productsCount)
    return `You've got ${getDiscount(count)}% off! Add more - get ${maxDiscount}% off!`;
  const products = productsCount === 1 ? "product" : "products";
  return `Congrats! ${getDiscount(count)}% off with ${productsCount} ${products} in your cart!`;
}
