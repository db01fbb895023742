/*
 * Plays the renders of a screen in order and checks which pass name they end at and whether the
 * screen counts as interactive. The table drives the pass directly with network states; the last
 * test goes through the hook, which derives the state itself.
 */
import { renderHook } from "@testing-library/react-native";
import { NetworkStatus, type RenderPassName, RenderPassNameState, renderPassFactory } from "./renderPass";
import { usePerformanceMeasureProps } from "./usePerformanceMeasureProps";

type Render = [networkStatus: number | undefined, interactive: boolean, error?: unknown];
const { loading, ready, refetch, error } = NetworkStatus;
const failure = new Error("no");

// Order matters within a row, since the pass remembers. In "a failure after data" the first render
// already sets the final ScreenCachedRender, so the error changes nothing and interactive stays
// true. In "a first part of the answer" streaming without usable content leaves ScreenLoading as
// it was.
test.each<[string, Render[], RenderPassName, boolean]>([
  ["data in the cache", [[ready, true]], RenderPassNameState.cachedRender, true],
  [
    "an answer after loading",
    [
      [loading, false],
      [ready, true],
    ],
    RenderPassNameState.networkRender,
    true,
  ],
  [
    "cached data during a refresh",
    [
      [refetch, true],
      [ready, true],
    ],
    RenderPassNameState.cachedRender,
    true,
  ],
  [
    "a first part of the answer",
    [
      [loading, false],
      [NetworkStatus.streaming, false],
    ],
    "ScreenLoading",
    false,
  ],
  [
    "a failure",
    [
      [loading, false],
      [error, true, failure],
    ],
    RenderPassNameState.error,
    true,
  ],
  [
    "a failure after data",
    [
      [ready, true],
      [error, false, failure],
    ],
    RenderPassNameState.cachedRender,
    true,
  ],
  ["no data and no error", [[ready, false]], RenderPassNameState.notStarted, false],
])("%s", (_, renders, renderPassName, interactive) => {
  const pass = renderPassFactory();
  for (const [networkStatus, isInteractive, failed] of renders) {
    pass.processRenderEvent({ networkStatus, interactive: isInteractive, error: failed });
  }
  expect(pass).toMatchObject({ renderPassName, interactive });
});

test("a screen that doesn't know its request's state is measured by what it shows", async () => {
  // Without a network status the hook assumes loading (1) while the data is false and ready (7)
  // once it is true. Having seen loading first, the pass ends at ScreenNetworkRender, not at
  // ScreenCachedRender.
  const { result, rerender } = await renderHook(usePerformanceMeasureProps, {
    initialProps: { interactiveData: false },
  });
  expect(result.current).toMatchObject({ renderPassName: "ScreenLoading", interactive: false });
  await rerender({ interactiveData: true });
  expect(result.current).toMatchObject({ renderPassName: "ScreenNetworkRender", interactive: true });
});
