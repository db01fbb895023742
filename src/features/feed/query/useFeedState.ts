import type { OperationVariables } from "@apollo/client";
import { computed, useSignal } from "@preact/signals-react";
import { useEffect, useLayoutEffect, useMemo, useRef } from "react";
import type { FeedListHandle } from "@/features/feed/context/FeedContext";
import type { QuerySignals } from "@/network/hooks/QuerySignals";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { type FeedAnswer, type FeedState, type FeedStateSettings, feedStateOf } from "./feedState";

interface Settings extends Omit<FeedStateSettings, "sectionOptions" | "listRef"> {
  listRef?: FeedStateSettings["listRef"];
  dynamicHeightsEnabled?: boolean;
  /** Of the feed, in points, where it is narrower than the window. */
  containerWidth?: number;
}

/** The state of a feed that has a query of its own. Made once for each query: of the settings the first ones hold. */
export function useFeedState<Variables extends OperationVariables & { first?: number | null }>(
  query: QuerySignals<FeedAnswer, Variables>,
  { dynamicHeightsEnabled = false, containerWidth, ...settings }: Settings,
): FeedState {
  const ownListRef = useRef<FeedListHandle>(null);
  const { isAccessibleFontScale } = useTextScaleSettings();
  const hasLargeText = useSignal(isAccessibleFontScale);
  const hasDynamicHeights = useSignal(dynamicHeightsEnabled);
  useLayoutEffect(() => {
    hasLargeText.value = isAccessibleFontScale;
    hasDynamicHeights.value = dynamicHeightsEnabled;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a feed keeps the settings that it began with.
  const { state, start } = useMemo(() => {
    const sectionOptions = computed(() => ({
      isAccessibleFontScale: hasLargeText.value,
      dynamicHeightsEnabled: hasDynamicHeights.value,
      containerWidth,
    }));
    return feedStateOf(query, { listRef: ownListRef, ...settings, sectionOptions });
  }, [query]);
  useEffect(() => start(), [start]);
  return state;
}
