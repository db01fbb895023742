import { memo, useDeferredValue } from "react";
import { View } from "react-native";
import type { FeedSection } from "@/features/feed/types";
import { FeedRow, type FeedRowLook } from "./FeedRow";

interface Props extends FeedRowLook {
  section: FeedSection;
  /** Of the row in the list. */
  rowKey: string;
  /** In points, as far as the list knows it. */
  height?: number;
  /** For the first rows, which nobody scrolls to. */
  isImmediate: boolean;
}

const Row = memo(FeedRow);

/** Draws its section in pauses of the scrolling. A fling never waits for it, and finds its place empty at worst. */
export function DeferredRow({ section, rowKey, height, isImmediate, ...look }: Props) {
  const shownKey = useDeferredValue(rowKey, isImmediate ? rowKey : "");
  const shown = useDeferredValue(section, isImmediate ? section : undefined);
  return (
    <View style={shownKey === rowKey ? undefined : { height, opacity: 0 }}>
      {shown && <Row section={shown} {...look} />}
    </View>
  );
}
