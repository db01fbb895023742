import { NetworkStatus } from "@apollo/client";
import { useEffect, useMemo } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { redactQueryString } from "@/core/redactQueryString";
import { randomUUID } from "@/platform/random";
import type { ReviewsFilters } from "./reviewsFilters";

interface Options {
  filters: ReviewsFilters;
  /** Whether they differ from those that the list begins with. */
  isFiltered: boolean;
  searchQuery?: string;
  networkStatus: NetworkStatus;
  result: { totalCount: number } | null | undefined;
}

/** Reports how many reviews a search and the filters leave. Gives the name under which that is counted, if any. */
export function useTrackFiltersAndSorting({
  filters,
  isFiltered,
  searchQuery,
  networkStatus,
  result,
}: Options) {
  const { reportEvent } = useQuillet();
  const search = useMemo(
    () =>
      isFiltered || searchQuery
        ? {
            filterQueryId: randomUUID(),
            filters: JSON.stringify(filters),
            query: redactQueryString(searchQuery),
          }
        : undefined,
    [filters, isFiltered, searchQuery],
  );
  // A next page says nothing new of it.
  const isKnown = networkStatus === NetworkStatus.ready || networkStatus === NetworkStatus.fetchMore;
  const count = isKnown ? result?.totalCount : undefined;
  useEffect(() => {
    if (!search || count === undefined) return;
    reportEvent({ type: "reviews_search_and_filters_result", ...search, count });
  }, [search, count, reportEvent]);
  return search?.filterQueryId;
}
