/*
 * Connects the selection in useVariantPicker to rows and a sheet. A press on a row opens the sheet
 * with that option's values; the value chosen there goes to the hook's `onSelectedOptionChange`,
 * and the rows show the hook's selection. The view gets its sheet opener and its list of values as
 * props, which lets other callers bring their own.
 */
import type { ComponentType } from "react";
import { filterDefined } from "@/core/lib/defined";
import { useSheet } from "../modal/useSheet";
import { Box } from "../views/Box";
import { Text } from "../views/Text";
import { CondensedVariantPicker } from "./CondensedVariantPicker";
import { Selector } from "./Selector";
import { useVariantPicker, type VariantPicking } from "./useVariantPicker";
import { VariantOptionsModal, type VariantOptionsModalProps } from "./VariantOptionsModal";
import { isDefaultVariant, type PickableOption, type PickableVariant, type SelectedOption } from "./variants";

export interface VariantPickerProps<Variant extends PickableVariant>
  extends Omit<VariantPicking<Variant>, "selectedOptions"> {
  /**
   * Handed to the hook as its `selectedOptions`; the rows read what the hook returns, not this.
   */
  initialSelectedOptions?: readonly SelectedOption[] | null;
  /** Small rows for narrow places. */
  condensed?: boolean;
}

interface ViewProps<Variant extends PickableVariant> extends VariantPickerProps<Variant> {
  showSheet: ReturnType<typeof useSheet>;
  /** Draws the values in the sheet. */
  Values: ComponentType<VariantOptionsModalProps>;
}

/**
 * Options beyond these get no row, though the hook still receives them.
 */
const MAX_OPTIONS = 3;

/** A row for each of a product's options, which opens a sheet with its values. */
export const VariantPicker = <Variant extends PickableVariant>(props: VariantPickerProps<Variant>) => (
  <VariantPickerView {...props} showSheet={useSheet()} Values={VariantOptionsModal} />
);

/** The same with another SDK's sheets. */
export function VariantPickerView<Variant extends PickableVariant>({
  initialSelectedOptions,
  condensed = false,
  showSheet,
  Values,
  ...picking
}: ViewProps<Variant>) {
  const { pickerOptions, selectedOptions, onSelectedOptionChange } = useVariantPicker({
    ...picking,
    selectedOptions: initialSelectedOptions,
  });
  // The cut comes before the filter, so a default option uses up one of the three places: Colour,
  // Size and a default Title give two rows.
  const options = filterDefined(picking.productOptions.slice(0, MAX_OPTIONS)).filter(
    (option) => !isDefaultVariant(option),
  );

  // Runs at the press, so the sheet gets the ratings of that moment. Reopening it after another
  // choice shows new ones.
  const showOptionsModal = ({ name }: PickableOption) => {
    const HeaderComponent = () => (
      <Text variant="sectionTitle" accessibilityRole="header">
        {name}
      </Text>
    );
    showSheet(
      (dismissModal) => (
        <Values
          pickerOptions={pickerOptions[name] ?? []}
          onSelectedOptionChange={onSelectedOptionChange}
          onDismissModal={dismissModal}
        />
      ),
      { HeaderComponent },
    );
  };

  // The small rows bring no screen margin of their own, unlike the ones below; the narrow place
  // around them has to give it.
  if (condensed) return <CondensedVariantPicker {...{ options, selectedOptions, showOptionsModal }} />;
  return options.map((option, index) => (
    <Box key={option.name} paddingHorizontal="screen-margin" marginTop={index > 0 ? "space-8" : "space-0"}>
      <Selector
        label={option.name}
        selectedValue={selectedOptions.find(({ name }) => name === option.name)?.value}
        onPress={() => showOptionsModal(option)}
      />
    </Box>
  ));
}
