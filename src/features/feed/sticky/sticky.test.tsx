import { act, renderHook } from "@testing-library/react-native";
import { makeMutable } from "react-native-reanimated";
import { StickyFeedCardContext } from "./stickyFeedContext";
import { AnimationPhase, useAnimationPhase } from "./useAnimationPhase";

// The real thing, since its double runs no animation.
jest.mock("react-native-reanimated", () => jest.requireActual("react-native-reanimated"));

beforeAll(() => {
  Object.assign(globalThis, { requestAnimationFrameFinalizer: requestAnimationFrame });
});

test("probe", async () => {
  jest.useFakeTimers();
  const isCurrentFocus = makeMutable(true);
  const { result } = await renderHook(() => useAnimationPhase({ phase: AnimationPhase.Intro }), {
    wrapper: ({ children }) => (
      <StickyFeedCardContext value={{ isCurrentFocus, isInView: makeMutable(false), index: 0 }}>
        {children}
      </StickyFeedCardContext>
    ),
  });
  for (const step of [0, 50, 300, 300, 50, 100]) {
    await act(async () => jest.advanceTimersByTime(step));
    console.log(step, result.current.get());
  }
  isCurrentFocus.set(false);
  for (const step of [0, 50, 300]) {
    await act(async () => jest.advanceTimersByTime(step));
    console.log(step, result.current.get());
  }
});
