/*
 * Picks a column count from the length of the labels and the text scale, then lets the expandable
 * grid lay out the chips. It keeps no selection: the chosen values come in as a prop and each
 * press goes back out. Its own decision is whether the grid may collapse, which depends on where
 * the last chosen option stands.
 */
import { useConst } from "@/core/state/hooks";
import { Chip } from "@/shared/components/forms/Chip";
import { useItemsPerRow } from "@/shared/components/grid/useItemsPerRow";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Swatch } from "./AttributeValuesView";
import type { AttributeDefinition } from "./attributeGroups";
import { ExpandableGrid } from "./ExpandableGrid";

interface Props {
  /**
   * Shown in the order given, so the caller has to sort them.
   */
  options: AttributeDefinition["possibleValues"];
  /** Their values. */
  selected: readonly string[];
  onPress: (value: string) => void;
}

/** Letters, such as those of a size. */
const SHORT = 4;
const MAX_ROWS = 4;

/** Chips in columns: narrow ones for sizes, wide ones for words, with a swatch for colours. */
export function OptionTypeDependentChipGrid({ options, selected, onPress }: Props) {
  // One long label makes all columns wide: "S", "M" and "XXL" count as short, but with "One size",
  // 8 characters, among them the grid goes from five columns to three at normal text size.
  const areShort = options.every(({ displayValue }) => displayValue.length <= SHORT);
  const columns = useItemsPerRow(
    areShort
      ? { itemsPerRow: 5, itemsPerRowAtLargeTextScales: 3 }
      : { itemsPerRow: 3, itemsPerRowAtLargeTextScales: 1 },
  );
  // What is chosen already never hides behind the button.
  const lastChosen = useConst(() => options.findLastIndex(({ value }) => selected.includes(value)));
  // The button takes the last two cells of the last row. With 5 columns 20 - 2 = 18 options stay
  // visible, indexes 0 to 17, so a choice at 17 may collapse and one at 18 may not. With nothing
  // chosen the index is -1, which passes. A single column has no room for a button of two cells
  // and is shown in full.
  const isCollapsible = columns > 1 && lastChosen < MAX_ROWS * columns - 2;
  return (
    <ExpandableGrid
      items={options}
      columns={columns}
      maximumRows={isCollapsible ? MAX_ROWS : undefined}
      spaceBetweenItems="space-8"
      spaceBetweenRows="space-8"
      getItemKey={({ value }) => value}
      renderItem={({ value, displayValue, colorHex }) => {
        const isSelected = selected.includes(value);
        return (
          <Chip
            testID={`option-${value}`}
            selectable
            selected={isSelected}
            accessibilityLabel={displayValue}
            onPress={() => onPress(value)}
          >
            {colorHex ? (
              <HStack alignItems="center" gap="space-8">
                <Swatch color={colorHex} borderColor={isSelected ? "text-inverse" : undefined} />
                <Text variant="buttonSmall" color={isSelected ? "text-inverse" : "text"}>
                  {displayValue}
                </Text>
              </HStack>
            ) : (
              displayValue
            )}
          </Chip>
        );
      }}
    />
  );
}
