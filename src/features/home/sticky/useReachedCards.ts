import { type ReadonlySignal, useSignalEffect } from "@preact/signals-react";
import { useCallback } from "react";
import { useSharedValue } from "react-native-reanimated";

export interface RowsInView {
  viewableItems: readonly { index?: number }[];
}

/** How far the user has come in a sticky feed. */
export function useReachedCards(refreshing: ReadonlySignal<boolean> | undefined) {
  const currentIndex = useSharedValue(0);
  const maxAnimatedIndex = useSharedValue(0);
  // After a refresh the cards play their intro again.
  useSignalEffect(() => {
    if (refreshing?.value) maxAnimatedIndex.set(0);
  });
  const noteVisible = useCallback(
    ({ viewableItems: [first] }: RowsInView) => {
      if (!first) return;
      const { index = 0 } = first;
      currentIndex.set(index);
      maxAnimatedIndex.set(Math.max(maxAnimatedIndex.get(), index));
    },
    [currentIndex, maxAnimatedIndex],
  );
  return { currentIndex, maxAnimatedIndex, noteVisible };
}
