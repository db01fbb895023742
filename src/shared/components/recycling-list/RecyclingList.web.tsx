import { LegendList, type LegendListProps } from "@legendapp/list/react-native";
import { omit } from "es-toolkit/object/omit";
import { PullToRefresh } from "./PullToRefresh";
import type { RecyclingListProps } from "./types";

/** What the browser's element, which gets all else, has no use for. */
const phoneOnly = ["decelerationRate", "disableIntervalMomentum", "keyboardShouldPersistTaps"] as const;

export function RecyclingList<Item>({
  onScroll,
  pullToRefresh,
  testID,
  style,
  ...list
}: RecyclingListProps<Item>) {
  return (
    <LegendList
      recycleItems
      {...(omit(list, phoneOnly) as LegendListProps<Item>)}
      {...{ "data-testid": testID }}
      onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent))}
      refreshControl={pullToRefresh && <PullToRefresh {...pullToRefresh} />}
      style={[pullToRefresh && keepsPulls, style]}
    />
  );
}

/** Or the browser loads the page anew. */
const keepsPulls = { overscrollBehaviorY: "contain" } as object;
