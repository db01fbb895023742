import { act, waitFor } from "@testing-library/react-native";
import { AppState } from "react-native";
import { makeMutable } from "react-native-reanimated";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { Experiment, Variant } from "@/core/flags/ids";
import { keyValueStore } from "@/platform/keyValueStore";
import { renderScreen } from "@/testing/renderScreen";
import { RefetchOnActivityAndFocus } from "./RefetchOnActivityAndFocus";
import { usePrefetchFeeds } from "./usePrefetchFeeds";

const tellAppState = (...states: string[]) =>
  act(async () => {
    const listeners = jest.mocked(AppState.addEventListener).mock.calls;
    for (const state of states) {
      for (const [event, listener] of listeners) if (event === "change") listener(state as never);
    }
  });

const MINUTE = 60_000;

test.each([
  ["after six minutes", 6 * MINUTE, 0, ["background", "active"], 1],
  ["when nothing is known of the last time", undefined, 0, ["background", "active"], 1],
  ["not after four minutes", 4 * MINUTE, 0, ["background", "active"], 0],
  ["not in the midst of it", 6 * MINUTE, 300, ["background", "active"], 0],
  ["not after a glance at the notifications", 6 * MINUTE, 0, ["inactive", "active"], 0],
])("the home feed is renewed for who comes back %s", async (_case, age, offset, states, times) => {
  if (age === undefined) await keyValueStore.removeItem("homeFeedLastFetched");
  else await keyValueStore.setItem("homeFeedLastFetched", String(Date.now() - age));
  const refetch = jest.fn();
  const { cover, comeBack } = await renderScreen(
    <RefetchOnActivityAndFocus refetch={refetch} scrollOffset={makeMutable(offset)} />,
  );
  await tellAppState(...states);
  expect(refetch).toHaveBeenCalledTimes(times);

  refetch.mockClear();
  await cover();
  await tellAppState(...states);
  expect(refetch).not.toHaveBeenCalled();
  await comeBack();
  expect(refetch).toHaveBeenCalledTimes(times);
});

let start: () => void;
function Prefetching() {
  start = usePrefetchFeeds().prefetchFeeds;
  return null;
}

afterEach(() => {
  serverFlags.value = undefined;
});

const category = { id: "category", first: 3 };
const filtered = { id: "offers", first: 3, args: '{"filter_id":"shoes"}' };

test.each([
  ["for everyone", [], [{ filterId: "shoes" }], [category, filtered]],
  ["without a filter", [], [], [category, { id: "offers", first: 3 }]],
  [
    "with the deals and the tracking tab",
    [`${Experiment.DealsFeedPrefetch}=${Variant.DealsPrefetchB}`, `${Experiment.TrackingTab}=v_0b98f90f`],
    [{ filterId: "shoes" }],
    [category, { id: "tracking_tab", first: 10 }, { id: "deals", first: 4, args: "{}" }, filtered],
  ],
])("the feeds beside home are loaded ahead %s", async (_case, experiments, filters, expected) => {
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, experiments };
  const { requests } = await renderScreen(<Prefetching />, {
    network: {
      TovoAdsFilters: {
        tovoCashOfferFilters: filters.map((filter) => ({
          __typename: "TovoCashOfferFilter",
          displayName: "Shoes",
          ...filter,
        })),
      },
      FeedQuery: { feed: null },
    },
  });
  await act(async () => start());
  const asked = () => requests.filter(({ name }) => name === "FeedQuery").map(({ sent }) => sent);
  await waitFor(() => expect(asked()).toEqual(expected));
});
