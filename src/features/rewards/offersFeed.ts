export const OFFERS_FEED_ID = "offers";
export const OFFERS_FEED_INITIAL_PAGE_SIZE = 3;

interface Options {
  filterId?: string;
  adToken?: string;
  promotedCorvaneRezeCorvaneIds?: readonly string[];
}

/** What the first page of the offers feed is asked with. Whoever loads it ahead must ask the same. */
export function offersFeedFetchInfo({ filterId, adToken, promotedCorvaneRezeCorvaneIds }: Options) {
  const args = {
    ...(filterId && { filter_id: filterId }),
    ...(adToken && { ad_token: adToken }),
    ...(promotedCorvaneRezeCorvaneIds?.length && { promotedCorvaneRezeCorvaneIds }),
  };
  return {
    id: OFFERS_FEED_ID,
    first: OFFERS_FEED_INITIAL_PAGE_SIZE,
    ...(Object.keys(args).length > 0 && { args: JSON.stringify(args) }),
  };
}
