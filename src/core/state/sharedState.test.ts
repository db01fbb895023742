import { act, renderHook } from "@testing-library/react-native";
import { useSharedState, useSharedStateSetter } from "./sharedState";

test("a write reaches every reader and re-renders no mere writer", async () => {
  let writerRenders = 0;
  const readers = [
    await renderHook(() => useSharedState("deepLink", undefined)),
    await renderHook(() => useSharedState("deepLink", undefined)),
  ];
  const writer = await renderHook(() => {
    writerRenders += 1;
    return useSharedStateSetter("deepLink", undefined);
  });
  await act(async () => writer.result.current.setValue("tovoapp://offers"));
  expect(readers.map(({ result }) => result.current.value)).toEqual(["tovoapp://offers", "tovoapp://offers"]);
  expect(writerRenders).toBe(1);
});
