import { renderHook } from "@testing-library/react-native";
import * as Reanimated from "react-native-reanimated";
import { AnimationPhase, useAnimationPhase } from "./useAnimationPhase";

const { Intro, Content } = AnimationPhase;

// The library's double neither reacts nor animates: here an animation is what it was asked for.
const react = jest.spyOn(Reanimated, "useAnimatedReaction");
jest.spyOn(Reanimated, "withTiming").mockImplementation((to, config) => ({ to, ...config }) as never);
jest
  .spyOn(Reanimated, "withDelay")
  .mockImplementation((delay, animation) => ({ delay, ...(animation as object) }) as never);

test.each([
  ["mounted in focus, after its intro", { phase: Intro }, true, null, { delay: 60, to: 1, duration: 600 }],
  ["in focus again, without an intro", { phase: Content }, true, false, { delay: 60, to: 1, duration: 300 }],
  ["out of focus", { phase: Content }, false, true, { to: 0, duration: 60 }],
  ["mounted out of focus", { phase: Content }, false, null, Content],
  ["always shown", { phase: Intro, shouldOverride: true }, false, true, Content],
])("a card %s", async (_case, options, isFocused, wasFocused, expected) => {
  const { result } = await renderHook(() => useAnimationPhase(options));
  react.mock.lastCall?.[1](isFocused, wasFocused);
  expect(result.current.get()).toEqual(expected);
});
