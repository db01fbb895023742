import { renderHook } from "@testing-library/react-native";
import { setActive, setInactive, useIsSwipedOpen } from "./activeSwipeables";

test("opening a row closes the one before, whose late report leaves the new one open", async () => {
  const { result } = await renderHook(() => ["a", "b"].map((id) => useIsSwipedOpen("feed", id)));
  const open = () => result.current.map(({ value }) => value);
  const close = jest.fn(() => setInactive({ namespace: "feed", id: "a" }));

  setActive({ namespace: "feed", id: "a", ref: { close } });
  expect(open()).toEqual([true, false]);
  setActive({ namespace: "feed", id: "b", ref: { close: jest.fn() } });
  expect(close).toHaveBeenCalledTimes(1);
  expect(open()).toEqual([false, true]);
});
