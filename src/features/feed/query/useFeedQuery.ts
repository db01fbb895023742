import type { WatchQueryFetchPolicy } from "@apollo/client";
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
  queryOptions?: { skip?: boolean; fetchPolicy?: WatchQueryFetchPolicy };
}

/** A feed of the server, for the list `Feed`. */
export function useFeedQuery({
  id,
  args,
  initialPageSize = DEFAULT_PAGE_SIZE,
  pageSize = DEFAULT_PAGE_SIZE,
  queryOptions,
}: FeedQueryOptions) {
  // A variable that is absent must be left out: the feeds fetched ahead are cached without it.
  const variables = { id, ...(args !== undefined && { args }), first: initialPageSize };
  const query = useQuerySignal(FeedQueryDocument, { ...queryOptions, variables });
  return useFeedState(query, { pageSize });
}
