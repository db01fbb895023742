import { signal, useComputed } from "@preact/signals-react";
import type { ReactElement } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { StickyFeedV2 } from "@/features/home/sticky/StickyFeedV2";

const onTop = signal(["followed_shops"]);

/** The home feed's cards, a page each, under the stores that the user follows. */
export default function StickyFeedGallery({ above }: { above: ReactElement }) {
  const feed = useFeedQuery({ id: "home", initialPageSize: 20 });
  const sections = useComputed(() =>
    feed.sections.value.filter(
      ({ elevated, metadata }) => elevated || metadata?.sectionGid?.modelName === "followed_shops",
    ),
  );
  return (
    <StickyFeedV2
      {...feed}
      sections={sections}
      pageType={PageType.FeedSection}
      stickyFeedStaticSectionHandles={onTop}
      headerComponent={above}
      refreshing={feed.refetching}
      onRefresh={feed.queryActions.refetch}
      onEndReached={feed.queryActions.fetchMore}
    />
  );
}
