import { memo, useDeferredValue } from "react";
import { View } from "react-native";
import type { FeedSection } from "@/features/feed/types";
import { FeedRow, type FeedRowLook } from "./FeedRow";

interface Props extends FeedRowLook {
  section: FeedSection;
  rowKey: string;
  /** As far as the list knows it, in points. */
  height?: number;
  /** For the first rows: nobody scrolls yet. */
  isImmediate: boolean;
}

const Row = memo(FeedRow);

/**
 * Draws a section bit by bit between the frames, since a whole one takes longer than a frame. The list asks for it
 * before it comes into view; whoever scrolls faster still finds its place empty for a moment.
 */
export function DeferredRow({ section, rowKey, height, isImmediate, ...look }: Props) {
  const shownKey = useDeferredValue(rowKey, isImmediate ? rowKey : "");
  const shownSection = useDeferredValue(section, isImmediate ? section : undefined);
  return (
    <View style={shownKey === rowKey ? undefined : { height, opacity: 0 }}>
      {shownSection && <Row section={shownSection} {...look} />}
    </View>
  );
}
