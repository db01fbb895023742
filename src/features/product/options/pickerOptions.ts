import type { OptionsTree, SelectedOption } from "@/features/product/data/optionsTree";
import type { ProductDetailsQuery, ProductVariantFragment } from "@/features/product/data/product.generated";
import { VariantAvailability } from "@/shop/product/variantAvailability";

export type ProductOption = NonNullable<
  NonNullable<ProductDetailsQuery["storefrontProduct"]>["options"]
>[number];
type Swatch = NonNullable<ProductOption["swatches"]>[number];

/** One value of an option, as the pickers show it. */
export interface PickerOption {
  value: string;
  availability: VariantAvailability;
  selected: boolean;
  imageUrl?: string;
  swatch?: Pick<Swatch, "color" | "image">;
}

/** The choice with another value of one option. */
export const withValue = (selected: readonly SelectedOption[], name: string, value: string) =>
  selected.map((option) => (option.name === name ? { name, value } : option));

/** The values of an option, each rated for what is chosen of the others. */
export function pickerOptionsOf(
  { name, values, swatches }: ProductOption,
  tree: OptionsTree,
  selected: readonly SelectedOption[],
): PickerOption[] {
  const chosen = selected.find((option) => option.name === name)?.value;
  return values.map((value) => {
    const found = tree.find(withValue(selected, name, value));
    return {
      value,
      availability: availabilityOf(found),
      selected: value === chosen,
      imageUrl: typeof found === "object" ? (found.variantImage?.image?.url ?? undefined) : undefined,
      swatch: swatches?.find((swatch) => swatch.value === value),
    };
  });
}

export function availabilityOf(
  variant: ProductVariantFragment | "notLoaded" | undefined,
): VariantAvailability {
  if (!variant) return VariantAvailability.Unavailable;
  // The server says more of it once it is chosen.
  if (variant === "notLoaded" || variant.availableForSale) return VariantAvailability.Available;
  return VariantAvailability.SoldOut;
}

/** Keeps a value among those that are shown: it takes the last of their places. */
export function moveSelectedValueIntoView<Option extends { value: string }>({
  options,
  limit,
  persistedSwatch,
}: {
  options: readonly Option[];
  limit: number;
  persistedSwatch?: string;
}): readonly Option[] {
  const index = options.findIndex(({ value }) => value === persistedSwatch);
  const moved = options[index];
  if (!moved || index < limit || limit < 1) return options;
  const others = options.filter((option) => option !== moved);
  return [...others.slice(0, limit - 1), moved, ...others.slice(limit - 1)];
}
