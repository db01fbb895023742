/*
 * Fills a feed list with many copies of sample sections of one kind, chosen by the route's
 * `sectionType`. The samples are shuffled once, that order is repeated, and the result goes to the
 * feed in a signal. The other signals are constants of the module, so the screen counts as
 * interactive from the start.
 */
import { signal } from "@preact/signals-react";
import { useRoute } from "@react-navigation/native";
import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import {
  mockImageGrids,
  mockImageShelves,
  mockShoppableVideos,
  mockVideoShelves,
} from "@/developer/samples/feedSections";
import { Feed } from "@/features/feed/list/Feed";
import type { FeedSection } from "@/features/feed/types";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { ScreenHeader } from "@/navigation/chrome/ScreenHeader";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";

const sectionsByType: { readonly [type: string]: readonly FeedSection[] } = {
  shoppableVideos: mockShoppableVideos,
  videoShelves: mockVideoShelves,
  imageShelves: mockImageShelves,
  imageGrids: mockImageGrids,
};

/**
 * Four samples, for instance, become 200 sections in the same order fifty times over.
 */
const REPEATS = 50;
const ESTIMATED_ROW_SIZE = 428;

const interactive = signal(true);
const error = signal(undefined);
const loading = signal(false);
const feedId = signal(undefined);

/** Sections of one kind over and over, to see how the list bears them. */
export function StaticFeedRenderer() {
  const { sectionType = "" } = (useRoute().params ?? {}) as { sectionType?: string };
  const measured = useReactivePerformanceMeasurePropsSignal({ interactive, error });
  // The order is random and the rows are new objects, so without the memo each render would hand
  // over a different list.
  const sections = useMemo(() => {
    // `hasOwn` keeps a name such as "toString" from finding what objects inherit. An unknown or
    // absent type gives an empty list.
    const known = Object.hasOwn(sectionsByType, sectionType) ? sectionsByType[sectionType] : undefined;
    return signal(repeated(shuffled(known ?? [])));
  }, [sectionType]);
  return (
    <BaseLayout
      screenName={PageType.StaticFeedRenderer}
      performanceMeasurePropsSignal={measured}
      renderAfterInteraction={false}
    >
      <ScreenHeader options={{ title: "Static feed" }} />
      <Feed
        key={sectionType}
        pageType={PageType.StaticFeedRenderer}
        sections={sections}
        feedId={feedId}
        loading={loading}
        estimatedItemSize={ESTIMATED_ROW_SIZE}
        hideEmptyState
      />
    </BaseLayout>
  );
}

/**
 * Each section draws its random key once, before the sort, so that the comparisons agree with each
 * other. `map` makes a new array, which leaves the shared samples in their order.
 */
const shuffled = (sections: readonly FeedSection[]) =>
  sections
    .map((section) => ({ section, key: Math.random() }))
    .sort((one, other) => one.key - other.key)
    .map(({ section }) => section);

/** Each row is an object of its own: the list knows its rows by that. */
const repeated = (sections: readonly FeedSection[]) =>
  Array.from({ length: REPEATS }, () => sections.map((section) => ({ ...section }))).flat();
