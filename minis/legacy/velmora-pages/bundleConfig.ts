/** From `q` products on, `d` percent. */
export interface Tier {
  q: number;
  d: number;
}

/** What the merchant has settled for a bundle. Products go by their position in it. */
export interface BundleConfig {
  isVariantAllowed: (position: number, variantId: string) => boolean;
  /** So many make it complete. */
  productsCount: number;
  /** In percent, as the next one. */
  maxDiscount: number;
  getDiscount: (chosenCount: number) => number;
}

/** `variantIds` are those that each product can be in the bundle with. */
export function createBundleConfig(
  tiers: readonly Tier[],
  variantIds: readonly (readonly string[])[],
): BundleConfig {
  const getDiscount = (chosenCount: number) =>
    Math.max(0, ...tiers.filter(({ q }) => q <= chosenCount).map(({ d }) => d));
  return {
    isVariantAllowed: (position, variantId) => variantIds[position]?.includes(variantId) ?? false,
    productsCount: Math.max(...tiers.map(({ q }) => q)),
    maxDiscount: getDiscount(Number.POSITIVE_INFINITY),
    getDiscount,
  };
}
