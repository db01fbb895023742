// Products that are sold as a set of others from their store.
import { productById, type SampleVariant } from "./catalogue.mts";

/** How many of which product a set holds, by the set's own product. */
const bundles: Record<string, [productId: string, quantity: number][]> = {
  "102503": [
    ["102507", 1],
    ["102506", 2],
    ["102504", 1],
  ],
  "102505": [
    ["102506", 1],
    ["102501", 2],
  ],
};

const firstVariantOf = (productId: string) => productById(productId)?.variants[0] as SampleVariant;
const isOf = (productId: string, variantId: string) => firstVariantOf(productId).id === variantId;

export const bundleComponentsOf = ({ id }: SampleVariant) =>
  Object.entries(bundles)
    .filter(([bundle]) => isOf(bundle, id))
    .flatMap(([, parts]) => parts)
    .map(([part, quantity]) => ({ quantity, productVariant: firstVariantOf(part) }));

export const bundlesWith = ({ id }: SampleVariant) =>
  Object.entries(bundles)
    .filter(([, parts]) => parts.some(([part]) => isOf(part, id)))
    .map(([bundle]) => firstVariantOf(bundle));
