/*
 * Draws a row of items that scrolls sideways, spaced by the theme. The list takes out its own few
 * props, merges the gap and the margins with the caller's content style, and hands the rest to the
 * gesture handler's FlatList. Those remaining props are spread last, so a caller can replace
 * defaults such as the test id or the viewability config.
 */
import { memo, type ReactElement, type Ref, useMemo } from "react";
import type { FlatListProps } from "react-native";
import { FlatList } from "react-native-gesture-handler";
import { useTheme } from "../theme/theme";

export interface ShelfProps<Item>
  extends Omit<FlatListProps<Item>, "horizontal" | "ListHeaderComponent" | "ListFooterComponent"> {
  ref?: Ref<FlatList<Item>>;
  /** Before the first item. */
  ShelfHeaderComponent?: FlatListProps<Item>["ListHeaderComponent"];
  /** After the last item. */
  ShelfFooterComponent?: FlatListProps<Item>["ListFooterComponent"];
  /** In points. Default 8. */
  spaceBetweenItems?: number;
}

export const TEST_ID = "SHELF";
/**
 * An item counts as visible once half of it is in view, even before the shopper has scrolled.
 */
export const DEFAULT_VIEWABILITY_CONFIG = { itemVisiblePercentThreshold: 50, waitForInteraction: false };

function HorizontalList<Item>({
  ShelfHeaderComponent,
  ShelfFooterComponent,
  spaceBetweenItems,
  contentContainerStyle,
  ...list
}: ShelfProps<Item>) {
  const { spacing } = useTheme();
  // Only null or undefined falls back to the theme, so 0 puts the items edge to edge.
  const gap = spaceBetweenItems ?? spacing["space-8"];
  // The list keeps the same style array until one of the dependencies changes. The caller's style
  // stands last and wins over the gap and margins.
  const contentStyle = useMemo(
    () => [
      { gap, paddingHorizontal: spacing["screen-margin"], minWidth: "100%" } as const,
      contentContainerStyle,
    ],
    [gap, spacing, contentContainerStyle],
  );
  return (
    <FlatList
      testID={TEST_ID}
      viewabilityConfig={DEFAULT_VIEWABILITY_CONFIG}
      horizontal
      alwaysBounceVertical={false}
      showsHorizontalScrollIndicator={false}
      nestedScrollEnabled
      ListHeaderComponent={ShelfHeaderComponent}
      ListFooterComponent={ShelfFooterComponent}
      contentContainerStyle={contentStyle}
      {...list}
    />
  );
}

/** Items side by side. Give it the screen's whole width: the first one stands at the margin. */
export const Shelf = memo(HorizontalList) as <Item>(props: ShelfProps<Item>) => ReactElement;
