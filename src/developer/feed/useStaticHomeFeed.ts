/*
 * Turns a built-in sample feed into sections and offers them, with fixed loading, paging and error
 * values, as the signals that a feed screen reads.
 */
import { computed, signal } from "@preact/signals-react";
import { useSharedValue } from "react-native-reanimated";
import { useConst } from "@/core/state/hooks";
import { staticFeed } from "@/developer/samples/feedSections";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

/**
 * Does for `fetchMore`, `refetch` and `onListLoad` alike, as a fixed feed has nothing to load.
 */
const nothing = () => undefined;

/** A home feed that is there at once and never changes, with the fields of one that is asked for. */
export function useStaticHomeFeed() {
  const { isAccessibleFontScale } = useTextScaleSettings();
  // A hook, so it has to stay outside the factory below.
  const scrollOffset = useSharedValue(0);
  // `computed` puts off the conversion of the samples until `sections` is first read.
  return useConst(() => ({
    sections: computed(() => toFeedSections(staticFeed, { isAccessibleFontScale })),
    feedId: computed(() => "static-benchmark-feed"),
    loading: computed(() => false),
    interactive: computed(() => true),
    error: signal(undefined),
    refetching: computed(() => false),
    loadingMore: computed(() => false),
    hasNextPage: computed(() => false),
    hasOrderTrackingSection: computed(() => false),
    queryActions: { fetchMore: nothing, refetch: nothing },
    scrollOffset,
    onListLoad: nothing,
  }));
}
