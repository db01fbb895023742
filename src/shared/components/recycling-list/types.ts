import type { LegendListProps, LegendListRef } from "@legendapp/list/react-native";
import { createElement, Fragment, type ReactNode, type Ref } from "react";
import type { NativeScrollEvent } from "react-native";

export type RecyclingListHandle = LegendListRef;

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** Default: the platform's. */
  color?: string;
  /** How far down it shows, below a header that lies over the content. In points. */
  topOffset?: number;
}

type OtherProps<Item> = Omit<
  LegendListProps<Item>,
  "children" | "data" | "renderItem" | "onScroll" | "onRefresh" | "refreshing" | "refreshControl"
>;

export interface RecyclingListProps<Item> extends OtherProps<Item> {
  ref?: Ref<RecyclingListHandle>;
  data: readonly Item[];
  /**
   * A row's views show other items later. What a row remembers must belong to its item. A row is drawn anew only when
   * its item or `extraData` has changed.
   */
  renderItem: (row: { item: Item; index: number }) => ReactNode;
  /** A worklet. It runs on the UI thread, for every movement. */
  onScroll?: (event: NativeScrollEvent) => void;
  pullToRefresh?: PullToRefreshProps;
}

/**
 * A header that is empty or missing at first must be there and have a height all the same: the list takes the place
 * below it for where the user reads, and would scroll past what comes into the header later.
 */
export const neverWithoutHeight = { minHeight: 1 };
export const emptyHeader = createElement(Fragment);
