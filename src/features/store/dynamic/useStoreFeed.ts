import { useComputed } from "@preact/signals-react";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import type { FeedSection } from "@/features/feed/types";
import { useHasResults } from "@/features/store/search/useHasResults";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";

/** Milliseconds that the store's products wait for it. */
const PATIENCE = 1000;
const none: readonly FeedSection[] = [];

/** What may suit the user, between a store's sections and its products: those wait until `isReady`. */
export function useStoreFeed(rezeId: string) {
  const { sections, loading, feedId, queryActions } = useFeedQuery({
    id: "store",
    args: JSON.stringify({ rezeId }),
  });
  const isReady = useReadyWithin(
    PATIENCE,
    useComputed(() => !loading.value),
  );
  const hasResults = useHasResults();
  const { hasRoom } = useRoomAbove({
    isThere: useComputed(() => sections.value.length > 0),
    isPageShown: useComputed(() => isReady.value && hasResults.value),
  });
  return {
    feedId,
    refetch: queryActions.refetch,
    isReady: isReady.value,
    sections: hasRoom.value ? sections.value : none,
  };
}
