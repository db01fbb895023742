/*
 * Draws a pressable row for each option, its name on the left and its chosen value on the right.
 * It keeps no selection: the value is looked up in `selectedOptions` on each render, and a press
 * hands the option back to the parent.
 */
import { Icon } from "../icons/Icon";
import { Box } from "../views/Box";
import { PressableAnimated } from "../views/PressableAnimated";
import { Text } from "../views/Text";
import type { PickableOption, SelectedOption } from "./variants";

/**
 * Names tie the two lists together and serve as React keys, so no two options may share one.
 * Option "Size" with the selected { name: "Size", value: "M" } reads "M".
 */
interface Props {
  options: readonly PickableOption[];
  selectedOptions: readonly SelectedOption[];
  showOptionsModal: (option: PickableOption) => void;
}

/** A product's options in small rows. */
export const CondensedVariantPicker = ({ options, selectedOptions, showOptionsModal }: Props) => (
  <Box gap="space-8">
    {options.map((option) => (
      <CondensedVariantOption
        key={option.name}
        option={option}
        selectedOption={selectedOptions.find(({ name }) => name === option.name)}
        showOptionsModal={showOptionsModal}
      />
    ))}
  </Box>
);

interface OptionProps extends Pick<Props, "showOptionsModal"> {
  option: PickableOption;
  /**
   * Undefined while nothing is chosen for the option: the right half is then blank, and the row
   * can still be pressed.
   */
  selectedOption?: SelectedOption;
}

export const CondensedVariantOption = ({ option, selectedOption, showOptionsModal }: OptionProps) => (
  <PressableAnimated onPress={() => showOptionsModal(option)}>
    <Box
      flexDirection="row"
      alignItems="center"
      padding="space-8"
      borderRadius="radius-8"
      backgroundColor="bg-fill-hover"
    >
      <Text variant="captionBold" numberOfLines={1} flex={1}>
        {option.name}
      </Text>
      <Box flex={1} flexDirection="row" alignItems="center" marginLeft="space-8">
        <Text variant="caption" textAlign="right" numberOfLines={1} flex={1}>
          {selectedOption?.value}
        </Text>
        <Icon name="up-down" size="s" />
      </Box>
    </Box>
  </PressableAnimated>
);
