import { type ReadonlySignal, useComputed, useSignal } from "@preact/signals-react";
import { useRef } from "react";
import type { NativeScrollEvent } from "react-native";
import { useActions } from "@/core/state/hooks";
import type { FeedSection } from "@/features/feed/types";
import type { RowsInView } from "./useReachedCards";

const STICKY_FEED_INITIAL_NUM_OFFSETS = 100;
const STICKY_FEED_NUM_OFFSETS_INCREMENT = 100;
const STICKY_FEED_OFFSETS_INDEX_THRESHOLD = 20;
const CLOSENESS = 2;

interface Options {
  /** How high a page is, in points. */
  windowSize: ReadonlySignal<number>;
  /** The model names of the sections that stand above the cards. */
  stickyFeedStaticSectionHandles: ReadonlySignal<readonly string[]>;
  sections: ReadonlySignal<readonly FeedSection[] | undefined>;
}

/** A feed that starts with some sections of their own height, and goes on in cards of a page each. */
export function useStickyFeedScrolling({
  windowSize,
  stickyFeedStaticSectionHandles: handles,
  sections,
}: Options) {
  const shown = useRef<Split>({ topItems: [], cardItems: [] });
  const split = useComputed(() => {
    // What was there stays while a new answer is on its way.
    if (sections.value?.length) shown.current = splitSections(sections.value, handles.value);
    return shown.current;
  });

  /** The caller measures it. */
  const topSectionHeight = useSignal(0);
  const offsetCount = useSignal(STICKY_FEED_INITIAL_NUM_OFFSETS);
  const snapOffsets = useComputed(() =>
    Array.from(
      { length: offsetCount.value },
      (_, index) => topSectionHeight.value + windowSize.value * index,
    ),
  );
  const { send } = useActions(() => ({
    onViewableItemsChanged({ viewableItems: [first] }: RowsInView) {
      const threshold = offsetCount.value - STICKY_FEED_OFFSETS_INDEX_THRESHOLD;
      if (Math.abs((first?.index ?? 0) - threshold) <= CLOSENESS) {
        offsetCount.value += STICKY_FEED_NUM_OFFSETS_INCREMENT;
      }
    },
    onResetOffsets({ contentOffset }: Partial<NativeScrollEvent>) {
      if ((contentOffset?.y ?? 1) <= 0) offsetCount.value = STICKY_FEED_INITIAL_NUM_OFFSETS;
    },
  }));
  return {
    topItems: useComputed(() => split.value.topItems),
    cardItems: useComputed(() => split.value.cardItems),
    topSectionHeight,
    snapOffsets,
    ...send,
  };
}

interface Split {
  topItems: readonly FeedSection[];
  cardItems: readonly FeedSection[];
}

function splitSections(sections: readonly FeedSection[], handles: readonly string[]): Split {
  const topItems: FeedSection[] = [];
  const cardItems: FeedSection[] = [];
  for (const section of sections) {
    const model = section.metadata?.sectionGid?.modelName;
    const isOnTop = topItems.length < handles.length && !!model && handles.includes(model);
    (isOnTop ? topItems : cardItems).push(section);
  }
  return { topItems, cardItems };
}
