import { Box } from "@/shared/components/box/Box";
import { FastImage } from "@/shared/components/images/FastImage";
import { getScaledReducedImageUrl } from "@/shared/components/images/imageUrls";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { VariantAvailability } from "@/shop/product/variantAvailability";
import { optionAccessibility } from "./optionAccessibility";
import { ProductDetailsOptionPickerContainer } from "./ProductDetailsOptionPickerContainer";
import type { PickerOption } from "./pickerOptions";
import { useOptionsInView } from "./useOptionsInView";
import { ViewMoreButton } from "./ViewMoreButton";

export interface OptionPickerProps {
  options: readonly PickerOption[];
  optionName: string;
  selectedText?: string;
  onSelect: (option: PickerOption, index: number) => void;
  onViewMore: () => void;
}

/** An option's values as round colours or pictures, in two rows at most. */
export function ProductDetailsImageSwatchPicker({
  options,
  optionName,
  selectedText,
  onSelect,
  perRow = 8,
  onViewMore,
}: OptionPickerProps & { perRow?: number }) {
  const places = 2 * perRow;
  // Where not all have room, the button takes two places.
  const shown = useOptionsInView(options, options.length === places ? places : places - 2);
  const amount = options.length - shown.length;
  return (
    <ProductDetailsOptionPickerContainer optionName={optionName} selectedText={selectedText}>
      <HStack flexWrap="wrap" style={{ marginHorizontal: -4 }}>
        {shown.map((option, index) => (
          <Box key={option.value} width={`${100 / perRow}%`} padding="space-4">
            <SwatchItem option={option} onSelect={() => onSelect(option, index)} />
          </Box>
        ))}
        {amount > 0 && (
          <Box flex={1} padding="space-4">
            <ViewMoreButton amount={amount} onViewMore={onViewMore} style={{ flexGrow: 1 }} />
          </Box>
        )}
      </HStack>
    </ProductDetailsOptionPickerContainer>
  );
}

export function SwatchItem({ option, onSelect }: { option: PickerOption; onSelect: () => void }) {
  const { value, selected, swatch, availability } = option;
  const image = swatch?.image?.image;
  return (
    <TouchableWithScale
      testID={`swatch-${value}`}
      hitSlop={HIT_SLOP_5}
      feedback={selected ? "none" : "opacity"}
      {...optionAccessibility(option, selected)}
      onPress={onSelect}
    >
      <Box>
        {selected && (
          <Box
            position="absolute"
            top="-8%"
            left="-8%"
            width="116%"
            height="116%"
            backgroundColor="bg-fill"
            borderRadius="radius-max"
            borderWidth={1.5}
            borderColor="text"
          />
        )}
        <Box
          testID={`swatch-${value}-bg`}
          aspectRatio={1}
          borderRadius="radius-max"
          borderWidth={0.5}
          borderColor="border-image"
          overflow="hidden"
          style={{ backgroundColor: image ? "transparent" : (swatch?.color ?? "transparent") }}
        >
          {image?.url && (
            <>
              <FastImage
                source={{ uri: getScaledReducedImageUrl(image.url, 100) }}
                style={{ width: "100%", aspectRatio: 1 }}
              />
              <Box
                position="absolute"
                top={0}
                bottom={0}
                left={0}
                right={0}
                backgroundColor="bg-overlay-fixed-dark-04"
              />
            </>
          )}
        </Box>
        {availability === VariantAvailability.SoldOut && <SoldOutOverlay />}
      </Box>
    </TouchableWithScale>
  );
}

const SoldOutOverlay = () => (
  <Box
    position="absolute"
    zIndex={1}
    top={0}
    bottom={0}
    left={0}
    right={0}
    alignItems="center"
    justifyContent="center"
    borderRadius="radius-max"
    backgroundColor="bg-overlay-fixed-icon"
    pointerEvents="none"
  >
    <Box width={1} height="80%" backgroundColor="bg-fill" style={{ transform: [{ rotate: "45deg" }] }} />
  </Box>
);
