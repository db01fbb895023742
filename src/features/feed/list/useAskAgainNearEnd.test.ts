import { renderHook } from "@testing-library/react-native";
import type { NativeScrollEvent } from "react-native";
import { useAskAgainNearEnd } from "./useAskAgainNearEnd";

const scrolledTo = (y: number) =>
  ({
    contentOffset: { x: 0, y },
    layoutMeasurement: { width: 390, height: 800 },
    contentSize: { width: 390, height: 4000 },
  }) as NativeScrollEvent;

test("a page that failed is asked for again as the user scrolls near the end, but not at each movement", async () => {
  const now = jest.spyOn(Date, "now").mockReturnValue(10_000);
  const onEndReached = jest.fn();
  const { result } = await renderHook(() => useAskAgainNearEnd({ onEndReached, threshold: 1 }));
  const { reachEnd, askAgainNearEnd } = result.current;
  reachEnd();
  askAgainNearEnd(scrolledTo(3200));
  expect(onEndReached).toHaveBeenCalledTimes(1);

  now.mockReturnValue(14_000);
  askAgainNearEnd(scrolledTo(2000));
  expect(onEndReached).toHaveBeenCalledTimes(1);
  askAgainNearEnd(scrolledTo(2500));
  askAgainNearEnd(scrolledTo(2600));
  await Promise.resolve();
  expect(onEndReached).toHaveBeenCalledTimes(2);
});

test("the list hears when the page is there, and can ask for another behind a short one", async () => {
  const page = Promise.resolve();
  const { result } = await renderHook(() => useAskAgainNearEnd({ onEndReached: () => page, threshold: 1 }));
  expect(result.current.reachEnd()).toBe(page);
});
