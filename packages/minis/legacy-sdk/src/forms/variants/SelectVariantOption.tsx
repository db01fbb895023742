import {
  Box,
  type PickableOption,
  type PickerOption,
  type SelectedOption,
  VariantOptionsModalView,
} from "@app/minis-sdk";
import { VariantSheetHeader } from "./VariantSheetHeader";

interface Props {
  option: PickableOption;
  /** Of all options, by their names. */
  pickerOptions: Readonly<Record<string, readonly PickerOption[]>>;
  onSelectedOptionChange: (selectedOption: SelectedOption) => void;
  dismiss: () => void;
}

/** The values of one option. */
export const SelectVariantOption = ({ option, pickerOptions, onSelectedOptionChange, dismiss }: Props) => (
  <Box>
    <VariantSheetHeader title={option.name} dismiss={dismiss} />
    <VariantOptionsModalView
      pickerOptions={pickerOptions[option.name] ?? []}
      onSelectedOptionChange={onSelectedOptionChange}
      // The sheet stays, for the other options.
      onDismissModal={() => {}}
    />
  </Box>
);
