import type { ReactElement } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { Feed } from "@/features/feed/list/Feed";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";

interface Props {
  feedId: string;
  /** Scrolls along. */
  above: ReactElement;
}

/** A feed as its screen shows it, without that screen. */
export default function FeedGallery({ feedId, above }: Props) {
  const feed = useFeedQuery({ id: feedId });
  return (
    <Feed
      {...feed}
      pageType={PageType.FeedSection}
      headerComponent={above}
      refreshing={feed.refetching}
      onRefresh={feed.queryActions.refetch}
      onEndReached={feed.queryActions.fetchMore}
    />
  );
}
