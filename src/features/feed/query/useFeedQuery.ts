import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useEffect } from "react";
import { FeedQueryDocument } from "@/features/feed/graphql/feeds.generated";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useFeedState } from "./useFeedState";

export const DEFAULT_PAGE_SIZE = 4;

export interface FeedQueryOptions {
  /** The feed's name, such as "offers". */
  id: string;
  /** What the feed is about, as JSON. */
  args?: string;
  /** Sections on the first page. */
  initialPageSize?: number;
  /** Sections on each later page. */
  pageSize?: number;
  /** Of the feed, in points, where it is narrower than the window. */
  containerWidth?: number;
  queryOptions?: { skip?: boolean; fetchPolicy?: WatchQueryFetchPolicy };
}

/**
 * A feed of the server, for the list `Feed`. What the cache knows of it is shown at once and asked for anew, unless
 * the caller names another policy.
 */
export function useFeedQuery({
  id,
  args,
  initialPageSize = DEFAULT_PAGE_SIZE,
  pageSize = DEFAULT_PAGE_SIZE,
  containerWidth,
  queryOptions: { skip = false, fetchPolicy = "cache-and-network" } = {},
}: FeedQueryOptions) {
  // A variable that is absent must be left out: the feeds fetched ahead are cached without it.
  const variables = { id, ...(args !== undefined && { args }), first: initialPageSize };
  const isRenewed = fetchPolicy === "cache-and-network";
  const query = useQuerySignal(FeedQueryDocument, {
    skip,
    variables,
    // The client itself would put the answer in also while the user reads further down.
    fetchPolicy: isRenewed ? "cache-first" : fetchPolicy,
  });
  const feed = useFeedState(query, { pageSize, containerWidth });
  const { renew } = feed.queryActions;
  const asked = JSON.stringify(variables);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with other variables it is another feed.
  useEffect(() => {
    if (isRenewed && !skip) void renew();
  }, [asked, isRenewed, skip, renew]);
  return feed;
}
