import { chunk } from "es-toolkit/array/chunk";
import { type ReactNode, useMemo } from "react";
import { ScrollView } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { Chip } from "./Chip";

interface Props<Item> {
  items?: readonly Item[] | null;
  isLoading?: boolean;
  onChipPress?: (item: Item) => void;
  /** Default 2. */
  rowsCount?: number;
  /** Default: the item's place in its row. */
  getItemKey?: (item: Item, index: number) => string | number;
  /** Default: the item as a text. */
  getItemLabel?: (item: Item) => string;
  testID?: string;
}

const DEFAULT_ROWS_COUNT = 2;
const PLACEHOLDER_ITEMS_PER_ROW = 4;
const CHIP_HEIGHT = 44;

/** Suggestions as chips, in a few rows that scroll sideways together. */
export function SuggestionChipsView<Item>({
  items,
  isLoading = false,
  onChipPress,
  rowsCount = DEFAULT_ROWS_COUNT,
  getItemKey = (_, index) => index,
  getItemLabel = String,
  testID,
}: Props<Item>) {
  const placeholders = useMemo(() => randomWidths(rowsCount), [rowsCount]);
  const rows = items?.length ? chunk(items, Math.ceil(items.length / rowsCount)) : [];
  return (
    <ScrollView
      horizontal
      testID={testID}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEnabled={!isLoading}
      // Only as high as its rows.
      style={{ flexGrow: 0 }}
    >
      <VStack paddingVertical="space-8">
        {isLoading
          ? placeholders.map((widths, row) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the rows are all alike.
              <Row key={row}>
                {widths.map((width, place) => (
                  <PlaceholderBox
                    // biome-ignore lint/suspicious/noArrayIndexKey: they never change places.
                    key={place}
                    testID="suggestion-placeholder"
                    width={width}
                    height={CHIP_HEIGHT}
                    borderRadius="radius-8"
                    marginRight="space-8"
                  />
                ))}
              </Row>
            ))
          : rows.map((row, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a row is nothing but its place.
              <Row key={index}>
                {row.map((item, place) => (
                  <Box key={getItemKey(item, place)} marginRight="space-8">
                    <Chip testID="suggestion-chip" onPress={() => onChipPress?.(item)} style={chipStyle}>
                      <Text variant="bodySmall">{getItemLabel(item)}</Text>
                    </Chip>
                  </Box>
                ))}
              </Row>
            ))}
      </VStack>
    </ScrollView>
  );
}

const Row = ({ children }: { children: ReactNode }) => (
  <HStack testID="suggestion-row" paddingHorizontal="screen-margin" paddingTop="space-8">
    {children}
  </HStack>
);

/** As high as its placeholder, with the border around it. */
const chipStyle = { minHeight: CHIP_HEIGHT - 2 };

const randomWidths = (rowsCount: number) =>
  Array.from({ length: rowsCount }, () =>
    Array.from({ length: PLACEHOLDER_ITEMS_PER_ROW }, () => 80 + Math.floor(Math.random() * 80)),
  );
