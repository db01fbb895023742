import type { ProductDetailsQuery, ProductVariantFragment } from "./product.generated";

export interface SelectedOption {
  name: string;
  value: string;
}

type ProductOption = NonNullable<NonNullable<ProductDetailsQuery["storefrontProduct"]>["options"]>[number];

const keyOf = (options: readonly SelectedOption[]) =>
  options
    .map(({ name, value }) => JSON.stringify([name, value]))
    .sort()
    .join();

/** Which combinations of a product's options exist, and those of its variants that have been loaded. */
export class OptionsTree {
  private constructor(
    private readonly combinations: readonly (readonly SelectedOption[])[],
    private readonly variants: ReadonlyMap<string, ProductVariantFragment>,
  ) {}

  /** `encoded` has one path of value indexes for each variant, such as "0:0 0:1 1:2". Throws when it fits no options. */
  static decode(encoded: string, options: readonly ProductOption[]) {
    const combinations = encoded
      .split(" ")
      .filter(Boolean)
      .map((path) => {
        const indexes = path.split(":");
        if (indexes.length !== options.length)
          throw new Error(`${path} is no path through ${options.length} options`);
        return options.map(({ name, values }, position) => {
          const value = values[Number(indexes[position])];
          if (value === undefined) throw new Error(`${path} names no value of ${name}`);
          return { name, value };
        });
      });
    return new OptionsTree(combinations, new Map());
  }

  withVariants(variants: readonly ProductVariantFragment[]) {
    const known = new Map(this.variants);
    for (const variant of variants) known.set(keyOf(variant.selectedOptions ?? []), variant);
    return new OptionsTree(this.combinations, known);
  }

  /** "notLoaded" when the combination exists and has to be asked for; undefined when there is none. */
  find(selected: readonly SelectedOption[]): ProductVariantFragment | "notLoaded" | undefined {
    const variant = this.variants.get(keyOf(selected));
    if (variant) return variant;
    const exists = this.combinations.some(
      (combination) => combination.length === selected.length && includesAll(combination, selected),
    );
    return exists ? "notLoaded" : undefined;
  }
}

const includesAll = (combination: readonly SelectedOption[], selected: readonly SelectedOption[]) =>
  selected.every(({ name, value }) =>
    combination.some((option) => option.name === name && option.value === value),
  );
