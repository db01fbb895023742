// What sets single products and stores apart for minis alone: one of each kind that their views must bear. Known
// shoppers have them all among their favourites.
import {
  type SampleProduct,
  type SampleStore,
  type SampleVariant,
  variantById,
} from "../samples/catalogue.mts";

type Special = {
  /** Without price, picture and options. */
  isBare?: boolean;
  /** Its pictures are hidden until the user wants to see them. */
  isSensitive?: boolean;
  /** Beside its sizes. */
  moreOptions?: number;
};

const specialProducts: Record<string, Special> = {
  "103003": { moreOptions: 4 },
  "103101": { isBare: true },
  "103102": { isSensitive: true },
  "103106": { moreOptions: 3 },
};

export const specialOf = ({ id }: { id: string }): Special => specialProducts[id] ?? {};

/** It has told nothing of itself: no logo, no description and no reviews. */
export const isBlank = ({ name }: SampleStore) => name === "Trailhare";

/** The store of the samples that come with the minis' SDKs. */
export const SANDBOX = { corvaneId: "68822335510", name: "Basecamp Otterly" };

const MORE_OPTIONS: [name: string, values: string[]][] = [
  ["Color", ["Sand", "Ink", "Moss"]],
  ["Width", ["Regular", "Wide"]],
  ["Sole", ["Gum", "Black rubber with a deep tread"]],
  ["Laces", ["Flat", "Round"]],
];

/** A variant of a product that comes in one form has an option all the same. */
export function optionsOf({ id, selectedOptions }: SampleVariant) {
  const product = variantById(id)?.product;
  const { isBare, moreOptions } = product ? specialOf(product) : {};
  if (isBare) return [];
  if (!selectedOptions.length) return [{ name: "Title", value: "Default Title" }];
  const position = product?.variants.findIndex((variant) => variant.id === id) ?? 0;
  const more = MORE_OPTIONS.slice(0, moreOptions ?? 0).map(([name, values]) => ({
    name,
    value: values[position % values.length] ?? "",
  }));
  return [...selectedOptions, ...more];
}

export const withOptions = (product: SampleProduct): SampleProduct => ({
  ...product,
  variants: product.variants.map((variant) => ({ ...variant, selectedOptions: optionsOf(variant) })),
});

/** A picture as the product's answers have it. */
export function pictureOf<Image extends object>(product: SampleProduct, image: Image | undefined) {
  const { isBare, isSensitive = false } = specialOf(product);
  return isBare || !image ? null : { ...image, sensitive: isSensitive };
}
