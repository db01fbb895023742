import { act, renderHook } from "@testing-library/react-native";
import { usePulledRefresh } from "./usePulledRefresh";

test("a refresh shows from the user's pull to its end, and not when it comes by itself", async () => {
  const onRefresh = jest.fn();
  const list = await renderHook((refreshing: boolean) => usePulledRefresh({ refreshing, onRefresh }), {
    initialProps: false,
  });
  const shown = async (refreshing: boolean) => {
    await list.rerender(refreshing);
    return list.result.current.refreshing;
  };
  expect(await shown(true)).toBe(false);
  await shown(false);
  await act(async () => list.result.current.onRefresh());
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(await shown(true)).toBe(true);
  expect(await shown(false)).toBe(false);
  expect(await shown(true)).toBe(false);
});
