import { useEffect, useState } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useConst } from "@/core/state/hooks";
import { Feed } from "@/features/feed/list/Feed";
import { GlobalTypeaheadFeedLoadingPlaceholder } from "@/features/feed/placeholders/GlobalTypeaheadFeedLoadingPlaceholder";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";

/** Milliseconds without another letter. */
const BEFORE_ASKING = 200;

/** What the shopping agent suggests while the user types. */
export function GlobalTypeaheadFeedSheetContent({ searchQuery }: { searchQuery: string }) {
  const wanted = searchQuery.trim();
  const [query, setQuery] = useState(wanted);
  useEffect(() => {
    const timer = setTimeout(setQuery, BEFORE_ASKING, wanted);
    return () => clearTimeout(timer);
  }, [wanted]);

  const pageType = useConst(useCurrentPageData().getPageType);
  const feed = useFeedQuery({ id: "typeahead", args: JSON.stringify({ query }) });
  return (
    <Feed
      {...feed}
      pageType={pageType}
      onEndReached={feed.queryActions.fetchMore}
      // The typed text can be sent without them.
      hideEmptyState
      loadingComponent={<GlobalTypeaheadFeedLoadingPlaceholder />}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="none"
    />
  );
}
