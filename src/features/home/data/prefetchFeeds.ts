import type { ApolloClient } from "@apollo/client";
import { CATEGORY_FEED, DEALS_FEED } from "@/features/category/feeds";
import { FeedQueryDocument } from "@/features/feed/graphql/feeds.generated";
import { TovoAdsFiltersDocument } from "@/features/rewards/offers/offerFilters.generated";
import { offersFeedFetchInfo } from "@/features/rewards/offers/offersFeed";
import { prefetch } from "@/network/hooks/prefetch";

export const prefetchCategoryFeed = (client: ApolloClient) =>
  prefetch(client, FeedQueryDocument, CATEGORY_FEED, { label: "FeedQuery" });

export const prefetchDealsFeed = (client: ApolloClient) =>
  prefetch(client, FeedQueryDocument, DEALS_FEED, { label: "Deals FeedQuery" });

/** The offers under their first filter, which the server names. */
export async function prefetchOffersFeed(client: ApolloClient) {
  await prefetch(client, TovoAdsFiltersDocument, undefined, { label: "TovoAdsFilters", force: true });
  await prefetchFirstFilteredFeed(client);
}

export function prefetchFirstFilteredFeed(client: ApolloClient) {
  const filters = client.readQuery({ query: TovoAdsFiltersDocument })?.tovoCashOfferFilters;
  const filterId = filters?.[0]?.filterId;
  return prefetch(client, FeedQueryDocument, offersFeedFetchInfo({ filterId }), {
    label: `Offers FeedQuery - ${filterId}`,
    force: true,
  });
}
