import { useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { VariantAvailability } from "@/shop/product/variantAvailability";
import { optionAccessibility } from "./optionAccessibility";
import { ProductDetailsOptionPickerContainer } from "./ProductDetailsOptionPickerContainer";
import type { PickerOption } from "./pickerOptions";
import { getNumberOfOptionsToRender, MAX_PILL_WIDTH, OPTION_GAP, OPTION_SIDE_PADDING } from "./pillWidths";
import type { OptionPickerProps } from "./SwatchPicker";
import { useOptionsInView } from "./useOptionsInView";
import { ViewMoreButton } from "./ViewMoreButton";

/** The longest value that can be read whole in a pill. */
const READABLE_LENGTH = 10;

/** An option's values as words to press, in two rows at most. */
export function ProductDetailsExposedOptionPicker({
  options,
  optionName,
  selectedText,
  onSelect,
  onViewMore,
}: OptionPickerProps) {
  const { width } = useWindowDimensions();
  const availableWidth = width - 2 * Spacing["screen-margin"];
  const count = useMemo(() => getNumberOfOptionsToRender(options, availableWidth), [options, availableWidth]);
  const hasLongValue = options.some(({ value }) => value.length > READABLE_LENGTH);
  const shown = useOptionsInView(options, count);
  return (
    <ProductDetailsOptionPickerContainer
      optionName={optionName}
      selectedText={hasLongValue ? selectedText : undefined}
    >
      <HStack flexWrap="wrap" gap={OPTION_GAP} paddingVertical="space-4">
        {shown.map((option, index) => (
          <OptionPill key={option.value} option={option} onSelect={() => onSelect(option, index)} />
        ))}
        {count < options.length && <ViewMoreButton amount={options.length - count} onViewMore={onViewMore} />}
      </HStack>
    </ProductDetailsOptionPickerContainer>
  );
}

export function OptionPill({ option, onSelect }: { option: PickerOption; onSelect: () => void }) {
  const { value, selected, availability } = option;
  const isSoldOut = availability === VariantAvailability.SoldOut;
  return (
    <TouchableWithScale
      testID={`option-${value}`}
      hitSlop={HIT_SLOP_5}
      feedback={selected ? "none" : "opacity"}
      {...optionAccessibility(option, selected)}
      onPress={onSelect}
    >
      <Box
        maxWidth={MAX_PILL_WIDTH}
        paddingVertical="space-8"
        paddingHorizontal={OPTION_SIDE_PADDING}
        borderRadius="radius-max"
        borderWidth={1.5}
        borderColor={selected ? "text-secondary" : "transparent"}
        backgroundColor="bg-fill-secondary"
        alignItems="center"
        justifyContent="center"
        overflow="hidden"
      >
        {isSoldOut && (
          <Box
            position="absolute"
            width="100%"
            height={1}
            backgroundColor="text-placeholder"
            pointerEvents="none"
            style={{ transform: [{ rotate: "-45deg" }] }}
          />
        )}
        <Text
          variant="buttonSmall"
          color={isSoldOut ? "text-placeholder" : "text"}
          numberOfLines={1}
          ellipsizeMode="tail"
        >
          {value}
        </Text>
      </Box>
    </TouchableWithScale>
  );
}
