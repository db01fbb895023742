import { Box, Icon, type PickableOption, PressableAnimated, type SelectedOption, Text } from "@app/minis-sdk";
import { VariantSheetHeader } from "./VariantSheetHeader";

interface Props {
  productOptions: readonly PickableOption[];
  selectedOptions: readonly SelectedOption[];
  onSelectVariant: (option: PickableOption) => void;
  dismiss: () => void;
}

/** The options of a product with what is chosen of each. */
export const SelectVariants = ({ productOptions, selectedOptions, onSelectVariant, dismiss }: Props) => (
  <Box>
    <VariantSheetHeader title="Select variant" dismiss={dismiss} />
    {productOptions.map((option) => {
      const value = selectedOptions.find(({ name }) => name === option.name)?.value;
      return (
        <PressableAnimated
          key={option.name}
          accessibilityRole="button"
          accessibilityState={{ selected: value !== undefined }}
          accessibilityLabel={[option.name, value].filter(Boolean).join(", ")}
          bounceOnPress={false}
          onPress={() => onSelectVariant(option)}
        >
          <Box flexDirection="row" alignItems="center" gap="s" paddingVertical="s" marginHorizontal="gutter">
            <Text variant="bodyTitleLarge" numberOfLines={1} flexShrink={1}>
              {option.name}
            </Text>
            <Text flex={1} textAlign="right" numberOfLines={1}>
              {value}
            </Text>
            <Icon name="bold-right-chevron-list" size="xs" />
          </Box>
        </PressableAnimated>
      );
    })}
  </Box>
);
