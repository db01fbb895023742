import { maxBy } from "es-toolkit/array/maxBy";
import { filterDefined } from "@/core/lib/defined";

export enum VariantAvailability {
  /** No variant has the value. */
  Unavailable = 0,
  SoldOut = 1,
  Available = 2,
}

export interface SelectedOption {
  name: string;
  value: string;
}

/** What is read of a product's option. */
export interface PickableOption {
  name: string;
  /** In the order to show them; else in that of the variants. */
  values?: readonly string[] | null;
}

/** What is read of a variant. */
export interface PickableVariant {
  id: string;
  selectedOptions?: readonly SelectedOption[] | null;
  availableForSale?: boolean | null;
  quantityAvailable?: number | null;
  image?: { url?: string | null } | null;
}

/** One value of an option, as pickers show it. */
export interface PickerOption extends SelectedOption {
  selected: boolean;
  imageUrl?: string;
  availability: VariantAvailability;
}

const DEFAULT_OPTION = "Title";
const DEFAULT_VALUE = "Default Title";

/** A product without variants has one all the same, by an option that nobody is to choose. */
export const isDefaultVariant = ({ name, values }: PickableOption) =>
  name === DEFAULT_OPTION && (values ?? []).every((value) => value === DEFAULT_VALUE);

const hasAll = ({ selectedOptions }: PickableVariant, wanted: readonly SelectedOption[]) =>
  wanted.every(({ name, value }) => selectedOptions?.some((own) => own.name === name && own.value === value));

const canBeBought = ({ availableForSale, quantityAvailable }: PickableVariant) =>
  availableForSale ?? quantityAvailable !== 0;

/** The variant with just these options, in whatever order. */
export const getVariantFromOptions = <Variant extends PickableVariant>(
  selectedOptions: readonly SelectedOption[],
  variants: readonly Variant[],
): Variant | undefined =>
  variants.find(
    (variant) =>
      variant.selectedOptions?.length === selectedOptions.length && hasAll(variant, selectedOptions),
  );

/**
 * The variants that a value leaves. What is chosen of the options before its own holds; those after it give way, so
 * that every variant can be reached, whatever is sold out of the others.
 */
function variantsWith<Variant extends PickableVariant>(
  chosen: SelectedOption,
  selected: readonly SelectedOption[],
  options: readonly PickableOption[],
  variants: readonly Variant[],
) {
  const before = options.slice(
    0,
    options.findIndex(({ name }) => name === chosen.name),
  );
  const held = selected.filter(({ name }) => before.some((option) => option.name === name));
  return variants.filter((variant) => hasAll(variant, [...held, chosen]));
}

const withValue = (selected: readonly SelectedOption[], chosen: SelectedOption) => [
  ...selected.filter(({ name }) => name !== chosen.name),
  chosen,
];

/** The variant that a choice leads to: the one with all that was chosen before, or else the most like it. */
export function variantForChoice<Variant extends PickableVariant>(
  chosen: SelectedOption,
  selected: readonly SelectedOption[],
  options: readonly PickableOption[],
  variants: readonly Variant[],
): Variant | undefined {
  const wanted = withValue(selected, chosen);
  const likeness = (variant: Variant) =>
    wanted.filter((option) => hasAll(variant, [option])).length + (canBeBought(variant) ? 0.5 : 0);
  return (
    getVariantFromOptions(wanted, variants) ??
    maxBy(variantsWith(chosen, selected, options, variants), likeness)
  );
}

/** The values of an option with what there is of each. */
export function pickerOptionsOf(
  option: PickableOption,
  selected: readonly SelectedOption[],
  options: readonly PickableOption[],
  variants: readonly PickableVariant[],
): PickerOption[] {
  const { name } = option;
  const own = variants.flatMap(
    (variant) => variant.selectedOptions?.find((each) => each.name === name) ?? [],
  );
  const values = option.values ?? [...new Set(own.map(({ value }) => value))];
  const entries = values.map((value) => {
    const chosen = { name, value };
    const left = variantsWith(chosen, selected, options, variants);
    return {
      ...chosen,
      selected: selected.some((each) => each.name === name && each.value === value),
      imageUrl: variantForChoice(chosen, selected, options, left)?.image?.url ?? undefined,
      availability: availabilityOf(left),
    };
  });
  // The same picture beside every size says nothing.
  const hasPictures = new Set(filterDefined(entries.map(({ imageUrl }) => imageUrl))).size > 1;
  return hasPictures ? entries : entries.map((entry) => ({ ...entry, imageUrl: undefined }));
}

function availabilityOf(variants: readonly PickableVariant[]) {
  if (variants.some(canBeBought)) return VariantAvailability.Available;
  return variants.length > 0 ? VariantAvailability.SoldOut : VariantAvailability.Unavailable;
}
