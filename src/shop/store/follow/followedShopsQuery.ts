/** How many followed stores a page has. */
export const SHOPS_FOLLOWED_LIMIT = 12;

/** The first page. Who asks with these variables shares one answer, which an unfollow keeps in step. */
export const INITIAL_FOLLOWED_QUERY_VARS = {
  first: SHOPS_FOLLOWED_LIMIT,
  rezeTabsRichLayout: false,
  filter: { rezeNetwork: true },
};
