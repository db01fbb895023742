import { waitFor } from "@testing-library/react-native";
import { buildApolloClient } from "@/network/client/buildApolloClient";
import { keyValueStore } from "@/platform/keyValueStore";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { homeFeedPrefetchStatus, prefetchHomeFeed } from "./prefetch";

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
