/*
 * Checks that the screens with built-in samples draw their rows without a request, and that the
 * scroll benchmark goes there and back and can be stopped. The screens are rendered whole, while
 * the benchmark gets a bare object whose `scrollTo` notes each offset.
 */
import { NavigationRouteContext } from "@react-navigation/native";
import { screen, waitFor } from "@testing-library/react-native";
import "@/app/feedCards";
import type { FeedListHandle } from "@/features/feed/context/FeedContext";
import { renderScreen } from "@/testing/renderScreen";
import { HomeFeedBenchmarkScreen } from "./HomeFeedBenchmarkScreen";
import { StaticFeedRenderer } from "./StaticFeedRenderer";
import { runScrollBenchmark } from "./scrollBenchmark";

/**
 * `useRoute` reads this context, which is how the screen gets its `sectionType`.
 */
const feed = (sectionType: string) => (
  <NavigationRouteContext value={{ key: "feed", name: "Feed", params: { sectionType } }}>
    <StaticFeedRenderer />
  </NavigationRouteContext>
);

test("built-in feeds are drawn without asking the server", async () => {
  const { requests, unmount } = await renderScreen(<HomeFeedBenchmarkScreen />);
  expect((await screen.findAllByText("Petalwork")).length).toBeGreaterThan(0);
  await unmount();

  const other = await renderScreen(feed("imageGrids"));
  await screen.findAllByText("Saltgrass Row");
  expect([...requests, ...other.requests]).toEqual([]);
});

describe("the benchmark", () => {
  const run = (onComplete: jest.Mock) => {
    const offsets: number[] = [];
    // `push` returns the new length, so the first half is always true and only serves to note the
    // offset. At 150 the answer is true; at 200 it is false, which turns the benchmark round.
    const scrollTo = (offset: number) => offsets.push(offset) > 0 && offset < 200;
    const list = { current: { scrollTo } as unknown as FeedListHandle };
    return { offsets, stop: runScrollBenchmark(list, { startDelay: 0, onComplete }) };
  };

  test("scrolls to the end and back", async () => {
    const onComplete = jest.fn();
    const { offsets } = run(onComplete);
    await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1));
    expect(Math.max(...offsets)).toBeGreaterThanOrEqual(200);
    expect(offsets.at(-1)).toBe(0);
  });

  test("tells nothing once it is left", async () => {
    const onComplete = jest.fn();
    const { offsets, stop } = run(onComplete);
    await waitFor(() => expect(offsets.length).toBeGreaterThan(2));
    stop();
    const before = offsets.length;
    // Long enough for several frames of about 17 ms, so a step that was still scheduled would add
    // an offset.
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(offsets).toHaveLength(before);
    expect(onComplete).not.toHaveBeenCalled();
  });
});
