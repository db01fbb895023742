import type { ErrorLike } from "@apollo/client";
import type { ReadonlySignal } from "@preact/signals-react";
import type { FeedQueryOptions } from "@/features/feed/query/useFeedQuery";

export const OFFERS_FEED_ID = "offers";
export const OFFERS_FEED_INITIAL_PAGE_SIZE = 3;
export const OFFERS_FEED_SUBSEQUENT_PAGE_SIZE = 5;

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

interface MainQueryOptions extends Options, Pick<FeedQueryOptions, "queryOptions"> {
  isVerifiedOnboardedUser: boolean;
}

/** The feed as its page asks for it. Of a shopper who is known, the advertisement that led here tells nothing new. */
export function mainQuery({
  isVerifiedOnboardedUser,
  adToken,
  queryOptions,
  ...options
}: MainQueryOptions): FeedQueryOptions {
  const { id, first, args } = offersFeedFetchInfo({
    ...options,
    adToken: isVerifiedOnboardedUser ? undefined : adToken,
  });
  return { id, args, initialPageSize: first, pageSize: OFFERS_FEED_SUBSEQUENT_PAGE_SIZE, queryOptions };
}

interface Offers {
  result: {
    sections: ReadonlySignal<readonly unknown[]>;
    loading: ReadonlySignal<boolean>;
    error: ReadonlySignal<ErrorLike | undefined>;
  };
  firstFilterId: string | undefined;
  filterId: string | undefined;
}

/** Whether there is no offer for the user at all: the first filter has none, and not for want of an answer. */
export const isOffersEmpty = ({ result, firstFilterId, filterId }: Offers) =>
  (firstFilterId === undefined || filterId === firstFilterId) &&
  result.sections.value.length === 0 &&
  !result.loading.value &&
  !result.error.value;
