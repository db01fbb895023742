import { waitFor } from "@testing-library/react-native";
import { buildApolloClient } from "@/network/client/buildApolloClient";
import { keyValueStore } from "@/platform/keyValueStore";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { FeedSectionDocument, HomeFeedDocument } from "./graphql/feeds.generated";
import {
  forgetMissingDeliveries,
  HOME_FEED_QUERY_VARIABLES,
  homeFeedList,
  homeFeedPrefetchStatus,
  ORDER_TRACKING_DELIVERIES_QUERY_VARIABLES,
  prefetchHomeFeed,
} from "./prefetch";

const lost = new Error("Lost");

test.each([
  ["both answers", { feed: null }, { feedSection: [] }, "succeeded", /^\d{13}$/],
  ["the feed alone", { feed: null }, lost, "succeeded", /^\d{13}$/],
  ["no feed", lost, { feedSection: [] }, "failed", /^before$/],
])("a prefetch with %s", async (_case, HomeFeed, FeedSection, outcome, stored) => {
  await keyValueStore.setItem("homeFeedLastFetched", "before");
  const requests = fakeNetwork({ HomeFeed, FeedSection });

  prefetchHomeFeed(buildApolloClient());
  expect(homeFeedPrefetchStatus.value).toBe("in-progress");
  await waitFor(() => expect(homeFeedPrefetchStatus.value).toBe(outcome));
  expect(await keyValueStore.getItem("homeFeedLastFetched")).toMatch(stored);
  expect(requests.map(({ name, sent }) => [name, sent])).toEqual([
    ["FeedSection", { sectionGid: "gid://tovoapp/HomeFeed/order_tracking_deliveries", maxSubsections: 1 }],
    ["HomeFeed", { first: 4 }],
  ]);
});

test("a prefetch that ends late leaves the user where they read", async () => {
  const client = buildApolloClient();
  const sections = (...ids: string[]) => ({
    __typename: "FeedSectionConnection",
    nodes: ids.map((id) => ({ __typename: "FutureSection", id })),
    pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
  });
  const feed = { __typename: "Feed", id: "home/1", header: null, quickLinks: null, errors: [] };
  const query = { query: HomeFeedDocument, variables: HOME_FEED_QUERY_VARIABLES };
  const shown = { feed: { ...feed, sections: sections("1", "2", "3", "4", "5") } };
  client.writeQuery({ ...query, data: shown as never });
  fakeNetwork({ HomeFeed: { feed: { ...feed, sections: sections("new") } }, FeedSection: lost });

  for (const [isAtTop, count] of [
    [false, 5],
    [true, 1],
  ] as const) {
    homeFeedList.current = { isAtTop: () => isAtTop, scrollToTop: () => undefined, scrollTo: () => false };
    prefetchHomeFeed(client);
    await waitFor(() => expect(homeFeedPrefetchStatus.value).toBe("succeeded"));
    expect(client.readQuery(query)?.feed?.sections.nodes).toHaveLength(count);
  }
  homeFeedList.current = null;
});

test.each([
  ["that there are none is forgotten", [], undefined],
  ["those known stay", [{ __typename: "FutureSection" }], 1],
])("of the deliveries of a guest who signs in, %s", (_case, feedSection, left) => {
  const client = buildApolloClient();
  const query = { query: FeedSectionDocument, variables: ORDER_TRACKING_DELIVERIES_QUERY_VARIABLES };
  client.writeQuery({ ...query, data: { feedSection } as never });
  forgetMissingDeliveries(client);
  expect(client.readQuery(query)?.feedSection?.length).toBe(left);
});
