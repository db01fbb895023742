interface Asked {
  rezeId: string;
  /** Nothing typed yet: what the store suggests at first. */
  query?: string;
  sessionId: string;
  recentSearches: readonly string[];
}

/** For "RezeTypeahead". What was loaded ahead is found again only under the same ones. */
export const typeaheadVariables = ({ rezeId, query = "", sessionId, recentSearches }: Asked) => ({
  brokerId: rezeId,
  query,
  first: 12,
  sessionId,
  recentSearches: [...recentSearches],
});
