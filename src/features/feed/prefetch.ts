import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { signal } from "@preact/signals-react";
import { type RefObject, useMemo } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { keyValueStore } from "@/platform/keyValueStore";
import type { FeedListHandle } from "./context/FeedContext";
import { FeedSectionDocument, HomeFeedDocument } from "./graphql/feeds.generated";
import { canStartAnew } from "./query/canStartAnew";

export const FEED_KIND = "home";
/** Tells the home feed's requests apart where requests are measured. */
export const DEFAULT_FEED_KIND_VARIANT = `feed_kind=${FEED_KIND}`;

// The home screen finds the answers in the cache only if it asks with the same variables.
export const HOME_FEED_QUERY_VARIABLES = { first: 4 };
export const ORDER_TRACKING_DELIVERIES_QUERY_VARIABLES = {
  sectionGid: "gid://tovoapp/HomeFeed/order_tracking_deliveries",
  maxSubsections: 1,
};

export const homeFeedPrefetchStatus = signal<"in-progress" | "succeeded" | "failed" | undefined>(undefined);

/** The home screen's, while there is one. */
export const homeFeedList: RefObject<FeedListHandle | null> = { current: null };

const request = {
  fetchPolicy: "network-only",
  context: { performance: { variant: DEFAULT_FEED_KIND_VARIANT } },
} as const;

/**
 * Reads what the last visit left of the home feed. The cache remembers what it has put together, so that the home tab
 * finds it ready.
 */
export function readSavedHomeFeed(client: ApolloClient) {
  const fetchPolicy = "cache-only";
  void client.query({ fetchPolicy, query: HomeFeedDocument, variables: HOME_FEED_QUERY_VARIABLES });
  void client.query({
    fetchPolicy,
    query: FeedSectionDocument,
    variables: ORDER_TRACKING_DELIVERIES_QUERY_VARIABLES,
  });
}

/** Counts what makes earlier answers worthless. */
let generation = 0;

/** For when the server has another feed from now on: an answer that is still on its way must not bring the old one back. */
export function dropHomeFeedPrefetch() {
  generation += 1;
}

/**
 * Fetches the first page of the home feed into the cache, so that the home tab opens with it. On a slow network the user
 * may have come far by then in what was saved.
 */
export function prefetchHomeFeed(client: ApolloClient) {
  safeFireAndForget(async () => {
    homeFeedPrefetchStatus.value = "in-progress";
    const asked = generation;
    fetchOrderSection(client);
    const feed = { query: HomeFeedDocument, variables: HOME_FEED_QUERY_VARIABLES };
    try {
      const { data } = await client.query({ ...request, ...feed, fetchPolicy: "no-cache" });
      const shown = client.readQuery(feed)?.feed?.sections.nodes.length;
      if (data && asked === generation && canStartAnew(shown, feed.variables.first, homeFeedList)) {
        client.writeQuery({ ...feed, data });
        setHomeFeedLastFetched();
      }
    } catch (error) {
      homeFeedPrefetchStatus.value = "failed";
      throw error;
    }
    homeFeedPrefetchStatus.value = "succeeded";
  });
}

/** The same for the deliveries that stand above the home feed. */
export function fetchOrderSection(client: ApolloClient) {
  safeFireAndForget(() =>
    client.query({
      ...request,
      query: FeedSectionDocument,
      variables: ORDER_TRACKING_DELIVERIES_QUERY_VARIABLES,
    }),
  );
}

/** A guest who signs in may have deliveries after all: home waits for them, also when the app is closed before it asks. */
export function forgetMissingDeliveries(client: ApolloClient) {
  const args = ORDER_TRACKING_DELIVERIES_QUERY_VARIABLES;
  if (client.readQuery({ query: FeedSectionDocument, variables: args })?.feedSection?.length) return;
  client.cache.evict({ id: "ROOT_QUERY", fieldName: "feedSection", args });
}

export function usePrefetchFeed() {
  const client = useApolloClient();
  return useMemo(
    () => ({
      prefetchHomeFeed: () => prefetchHomeFeed(client),
      fetchOrderSection: () => fetchOrderSection(client),
    }),
    [client],
  );
}

export function setHomeFeedLastFetched() {
  safeFireAndForget(() => keyValueStore.setItem(ASYNC_STORAGE_KEYS.homeFeedLastFetched, String(Date.now())));
}
