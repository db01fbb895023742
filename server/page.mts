/**
 * Cuts a page out of a list by position: of 25 entries, `first` 10 after "10" gives positions 10
 * to 19 and the end cursor "20".
 */
export type Paging = { first?: number; after?: string | null };

/** A connection's page. Cursors are positions, as text. */
export function page<Entry>(all: Entry[], first = all.length, after?: string | null) {
  const start = Number(after ?? 0);
  const end = start + first;
  const hasNextPage = end < all.length;
  return {
    nodes: all.slice(start, end),
    pageInfo: {
      hasNextPage,
      endCursor: hasNextPage ? String(end) : null,
      hasPreviousPage: start > 0,
      startCursor: String(start),
    },
  };
}
