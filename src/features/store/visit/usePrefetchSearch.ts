import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { RezeTypeaheadDocument } from "@/features/search/in-store/rezeTypeahead.generated";
import { typeaheadVariables } from "@/features/search/in-store/typeaheadVariables";
import { useRezeRecentSearches } from "@/features/search/in-store/useRezeRecentSearches";
import { prefetch } from "@/network/hooks/prefetch";
import { randomUUID } from "@/platform/random";

/** Loads what the search in a store suggests before anything is typed, once the store is known. */
export function usePrefetchSearch(rezeId: string | undefined) {
  const client = useApolloClient();
  const { rezeRecentSearches: recentSearches } = useRezeRecentSearches({ rezeId: rezeId ?? "" });
  const isAsked = useRef(false);
  useEffect(() => {
    if (!rezeId || !recentSearches || isAsked.current) return;
    isAsked.current = true;
    const variables = typeaheadVariables({ rezeId, sessionId: randomUUID(), recentSearches });
    void prefetch(client, RezeTypeaheadDocument, variables, { label: "a store's search", force: true });
  }, [client, rezeId, recentSearches]);
}
