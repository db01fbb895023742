import { useMemo, useState } from "react";
import { useActions } from "@/core/state/hooks";
import {
  type PickableOption,
  type PickableVariant,
  type PickerOption,
  pickerOptionsOf,
  type SelectedOption,
  variantForChoice,
} from "./variants";

export interface VariantPicking<Variant extends PickableVariant> {
  variants: readonly Variant[];
  productOptions: readonly PickableOption[];
  /** To start from. */
  selectedOptions?: readonly SelectedOption[] | null;
  /** Without a variant when none has the chosen value. */
  onProductVariantUpdated: (variant: Variant | undefined) => void;
}

/** Keeps what is chosen of a product's options, and finds the variant that this means. */
export function useVariantPicker<Variant extends PickableVariant>({
  variants,
  productOptions,
  selectedOptions: initialOptions,
  onProductVariantUpdated,
}: VariantPicking<Variant>) {
  const [selectedOptions, setSelectedOptions] = useState(initialOptions ?? []);
  const pickerOptions = useMemo(
    () =>
      Object.fromEntries(
        productOptions.map((option): [string, PickerOption[]] => [
          option.name,
          pickerOptionsOf(option, selectedOptions, productOptions, variants),
        ]),
      ),
    [productOptions, selectedOptions, variants],
  );
  // A sheet that is open keeps the function it was given.
  const { send } = useActions(() => ({
    onSelectedOptionChange({ name, value }: SelectedOption) {
      const variant = variantForChoice({ name, value }, selectedOptions, productOptions, variants);
      send.selectVariant(variant);
    },
    /** Takes all its options at once. */
    selectVariant(variant: Variant | undefined) {
      if (variant?.selectedOptions) setSelectedOptions(variant.selectedOptions);
      onProductVariantUpdated(variant);
    },
  }));
  return { pickerOptions, selectedOptions, ...send };
}
