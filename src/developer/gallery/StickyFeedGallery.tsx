/*
 * Runs the home feed's query and narrows its sections to elevated ones and the followed shops
 * before handing them to the sticky feed.
 */
import { signal, useComputed } from "@preact/signals-react";
import type { ReactElement } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useFeedScreen } from "@/features/feed/screens/useFeedScreen";
import { StickyFeedV2 } from "@/features/home/sticky/StickyFeedV2";

/**
 * Kept outside the component so that renders share one signal.
 */
const onTop = signal(["followed_shops"]);

/** The home feed's cards, a page each, under the stores that the user follows. */
export default function StickyFeedGallery({ above }: { above: ReactElement }) {
  const { feedProps } = useFeedScreen({ id: "home", initialPageSize: 20, pageType: PageType.FeedSection });
  const sections = useComputed(() =>
    feedProps.sections.value.filter(
      ({ elevated, metadata }) => elevated || metadata?.sectionGid?.modelName === "followed_shops",
    ),
  );
  // The filtered sections must come after the spread, which holds the unfiltered ones.
  return (
    <StickyFeedV2
      {...feedProps}
      sections={sections}
      stickyFeedStaticSectionHandles={onTop}
      headerComponent={above}
    />
  );
}
