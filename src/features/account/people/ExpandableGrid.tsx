import { type ReactNode, useState } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { Spacing } from "@/shared/components/theme/sizes";
import type { SpacingToken } from "@/shared/components/theme/theme";

interface Props<Item> {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** At least two, where there is a limit. */
  columns: number;
  /** Of a longer list the last two cells are the button that shows the rest. */
  maximumRows?: number;
  spaceBetweenItems?: SpacingToken;
  spaceBetweenRows?: SpacingToken;
  getItemKey: (item: Item, index: number) => string;
}

const CELLS_OF_BUTTON = 2;

/** Equally wide cells, of which there can be more than one wants to see at once. */
export function ExpandableGrid<Item>({
  items,
  renderItem,
  columns,
  maximumRows,
  spaceBetweenItems = "space-4",
  spaceBetweenRows = "space-4",
  getItemKey,
}: Props<Item>) {
  const [isExpanded, setExpanded] = useState(false);
  const limit = maximumRows ? maximumRows * columns : items.length;
  const isCollapsed = !isExpanded && items.length > limit;
  const shown = isCollapsed ? items.slice(0, limit - CELLS_OF_BUTTON) : items;
  const rowCount = Math.ceil((isCollapsed ? limit : shown.length) / columns);
  const showMore = t("AccountV2.BuyerProfilePersonalization.ProfilePersonalizationSheet.ShowMore");

  return Array.from({ length: rowCount }, (_, row) => {
    const isLastRow = row === rowCount - 1;
    const hasButton = isCollapsed && isLastRow;
    const cells = hasButton ? columns - CELLS_OF_BUTTON : columns;
    return (
      <HStack
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is nothing but its place.
        key={row}
        testID="expandable-grid-row"
        marginBottom={isLastRow ? undefined : spaceBetweenRows}
      >
        {Array.from({ length: cells }, (_, column) => {
          const index = row * columns + column;
          const item = shown[index];
          return (
            <Box
              key={item === undefined ? `empty-${column}` : getItemKey(item, index)}
              flex={1}
              marginRight={column < columns - 1 ? spaceBetweenItems : undefined}
            >
              {item !== undefined && renderItem(item, index)}
            </Box>
          );
        })}
        {hasButton && (
          // One space lies between its two cells, where the rows above have theirs; the other sets it apart.
          <Box flex={CELLS_OF_BUTTON} justifyContent="center" marginLeft={spaceBetweenItems}>
            <Button
              variant="outlined"
              titleSize="s"
              borderRadii="radius-max"
              paddingHorizontal="space-4"
              text={showMore}
              accessibilityLabel={showMore}
              containerStyle={{ marginLeft: Spacing[spaceBetweenItems] }}
              onPress={() => setExpanded(true)}
            />
          </Box>
        )}
      </HStack>
    );
  });
}
