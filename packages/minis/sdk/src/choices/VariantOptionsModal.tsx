/*
 * Lists the values of one option as radio rows. A press marks the row, reports the value at once
 * and closes the sheet a little later. The outer component only takes out picture URLs that
 * checkTrustedDomain refuses; the view does the rest.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { ANIMATION_DURATION_SHORT } from "@/core/theme/motion";
import { useTheme } from "../theme/theme";
import { checkTrustedDomain } from "../trust";
import { Box } from "../views/Box";
import { RadioPickerItemView } from "./RadioPickerItem";
import { type PickerOption, type SelectedOption, VariantAvailability } from "./variants";

export interface VariantOptionsModalProps {
  /** Of one option. */
  pickerOptions: readonly PickerOption[];
  /**
   * Called at the press, while the sheet is still open.
   */
  onSelectedOptionChange: (selectedOption: SelectedOption) => void;
  /**
   * Called from a timer after the press. Another press before then starts a timer of its own, so
   * it must bear being called again.
   */
  onDismissModal: () => void;
}

/** An option's values, one to be chosen. */
export const VariantOptionsModal = ({ pickerOptions, ...props }: VariantOptionsModalProps) => (
  <VariantOptionsModalView
    {...props}
    pickerOptions={pickerOptions.map((option) =>
      checkTrustedDomain(option.imageUrl) ? option : { ...option, imageUrl: undefined },
    )}
  />
);

/** The same with pictures from any host. */
export function VariantOptionsModalView({
  pickerOptions,
  onSelectedOptionChange,
  onDismissModal,
}: VariantOptionsModalProps) {
  const { colors, spacing } = useTheme();
  // -1 until a row is pressed; up to then `selected` decides. Afterwards the index does, since
  // VariantPickerView gives the sheet the options as they stood at opening. If S was selected and
  // M at index 1 is pressed, S loses its mark though its `selected` is still true.
  const [chosenIndex, setChosenIndex] = useState(-1);
  return (
    <ScrollView
      accessibilityRole="radiogroup"
      style={{ backgroundColor: colors["bg-fill"] }}
      contentContainerStyle={{ paddingHorizontal: spacing["screen-margin"] }}
    >
      {pickerOptions.map(({ name, value, imageUrl, selected, availability }, index) => {
        // Sold out and never made look alike here: whatever is not Available is struck through and
        // can't be pressed.
        const isAvailable = availability === VariantAvailability.Available;
        return (
          <Box key={value} paddingVertical="space-16">
            <RadioPickerItemView
              label={value}
              imageUrl={imageUrl}
              selected={chosenIndex < 0 ? selected : chosenIndex === index}
              rightLabel={isAvailable ? "" : "Unavailable"}
              disabled={!isAvailable}
              onPress={() => {
                setChosenIndex(index);
                onSelectedOptionChange({ name, value });
                // The shopper sees what was chosen before the sheet closes.
                setTimeout(onDismissModal, 3 * ANIMATION_DURATION_SHORT);
              }}
            />
          </Box>
        );
      })}
    </ScrollView>
  );
}
