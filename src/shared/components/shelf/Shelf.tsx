import { type ComponentProps, memo, type ReactElement, type Ref, useMemo } from "react";
import { FlatList, type FlatListProps, View } from "react-native";
import Animated from "react-native-reanimated";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { snapping, snapTarget } from "@/core/lib/snapping";
import { Spacing, type SpacingToken } from "@/shared/components/theme/sizes";

export interface ShelfProps<Item>
  extends Omit<FlatListProps<Item>, "horizontal" | "ListHeaderComponent" | "ListFooterComponent"> {
  ref?: Ref<FlatList<Item>>;
  /** Before the first item. */
  ShelfHeaderComponent?: FlatListProps<Item>["ListHeaderComponent"];
  /** After the last item, such as a tile that opens the whole list. */
  ShelfFooterComponent?: FlatListProps<Item>["ListFooterComponent"];
  /** In points. Default 8. */
  spaceBetweenItems?: number;
  /** At both ends. Default "screen-margin". */
  screenMargin?: Exclude<SpacingToken, "auto">;
  /** Scrolling stops at the start of a card; needs `cardWidth`. */
  snapScroll?: boolean;
  /** In points. */
  cardWidth?: number;
  /** `onScroll` is a handler that runs on the UI thread. */
  scrollsOnUIThread?: boolean;
}

const AnimatedList = Animated.FlatList as unknown as typeof FlatList;

function HorizontalList<Item>({
  ShelfHeaderComponent,
  ShelfFooterComponent,
  testID = "SHELF",
  spaceBetweenItems = Spacing["space-8"],
  screenMargin = "screen-margin",
  contentContainerStyle,
  snapScroll = false,
  cardWidth,
  scrollsOnUIThread = false,
  style,
  ...list
}: ShelfProps<Item>) {
  const margin = Spacing[screenMargin];
  const contentStyle = useMemo(
    () => [
      { gap: spaceBetweenItems, paddingHorizontal: margin, minWidth: "100%" } as const,
      contentContainerStyle,
    ],
    [spaceBetweenItems, margin, contentContainerStyle],
  );
  const snaps = snapScroll
    ? snapping({ interval: cardWidth && cardWidth + spaceBetweenItems, margin })
    : undefined;
  const List = scrollsOnUIThread ? AnimatedList : FlatList;
  return (
    <VirtualizedTrackingProvider>
      <List
        CellRendererComponent={snapScroll && snapTarget ? SnapTarget : undefined}
        {...snaps}
        {...list}
        horizontal
        alwaysBounceVertical={false}
        showsHorizontalScrollIndicator={false}
        ListHeaderComponent={ShelfHeaderComponent}
        ListFooterComponent={ShelfFooterComponent}
        contentContainerStyle={contentStyle}
        style={[snaps?.style, style]}
        testID={testID}
      />
    </VirtualizedTrackingProvider>
  );
}

/** Cards side by side. Give it the screen's whole width: its first card stands at the margin. */
export const Shelf = memo(HorizontalList) as <Item>(props: ShelfProps<Item>) => ReactElement;

const SnapTarget = ({ style, ...cell }: ComponentProps<typeof View>) => (
  <View {...cell} style={[style, snapTarget]} />
);
