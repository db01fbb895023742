import { NetworkStatus, type RenderPassName, RenderPassNameState, renderPassFactory } from "./renderPass";

type Render = [networkStatus: number | undefined, interactive: boolean, error?: unknown];
const { loading, ready, refetch, error } = NetworkStatus;
const failure = new Error("no");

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
