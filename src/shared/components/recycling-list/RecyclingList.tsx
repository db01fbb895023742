import { AnimatedLegendList, type AnimatedLegendListProps } from "@legendapp/list/reanimated";
import { useAnimatedScrollHandler } from "react-native-reanimated";
import { PullToRefresh } from "./PullToRefresh";
import { emptyHeader, neverWithoutHeight, type RecyclingListProps } from "./types";

/** For long lists of large or varied rows: the views of a row that has left serve the next one of its type. */
export function RecyclingList<Item>({
  onScroll,
  pullToRefresh,
  ListHeaderComponent = emptyHeader,
  ListHeaderComponentStyle,
  ...list
}: RecyclingListProps<Item>) {
  const handleScroll = useAnimatedScrollHandler(onScroll ? { onScroll } : {}, [onScroll]);
  return (
    <AnimatedLegendList
      recycleItems
      {...(list as AnimatedLegendListProps<Item>)}
      ListHeaderComponent={ListHeaderComponent}
      ListHeaderComponentStyle={[neverWithoutHeight, ListHeaderComponentStyle]}
      onScroll={onScroll && (handleScroll as AnimatedLegendListProps<Item>["onScroll"])}
      refreshControl={pullToRefresh && <PullToRefresh {...pullToRefresh} />}
    />
  );
}
