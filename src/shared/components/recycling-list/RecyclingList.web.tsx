import { LegendList, type LegendListProps } from "@legendapp/list/react-native";
import { omit } from "es-toolkit/object/omit";
import { StyleSheet } from "react-native";
import { PullToRefresh } from "./PullToRefresh";
import { emptyHeader, neverWithoutHeight, type RecyclingListProps } from "./types";

/** What the browser's element, which gets all else, has no use for. */
const phoneOnly = ["decelerationRate", "disableIntervalMomentum", "keyboardShouldPersistTaps"] as const;

export function RecyclingList<Item>({
  onScroll,
  pullToRefresh,
  testID,
  style,
  ListHeaderComponent = emptyHeader,
  ListHeaderComponentStyle,
  ...list
}: RecyclingListProps<Item>) {
  return (
    <LegendList
      recycleItems
      // Or a finger can move the list sideways as soon as something in a row reaches past the screen.
      showsHorizontalScrollIndicator={false}
      {...(omit(list, phoneOnly) as LegendListProps<Item>)}
      {...{ "data-testid": testID }}
      ListHeaderComponent={ListHeaderComponent}
      ListHeaderComponentStyle={StyleSheet.flatten([neverWithoutHeight, ListHeaderComponentStyle])}
      onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent))}
      refreshControl={pullToRefresh && <PullToRefresh {...pullToRefresh} />}
      style={[asHighAsItsPlace, pullToRefresh && keepsPulls, style]}
    />
  );
}

/** As on the phone. A list that is only as high as its rows begins with a single one, and draws the others a frame later. */
const asHighAsItsPlace = { flexGrow: 1 };

/** Or the browser loads the page anew. */
const keepsPulls = { overscrollBehaviorY: "contain" } as object;

// The list cuts each row off at its edges, and with that the shadows of the cards in it.
const rows = document.createElement("style");
rows.textContent = '.legend-list-content-container [style*="contain:"] { contain: layout style !important }';
document.head.append(rows);
