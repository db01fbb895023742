import { keyValueStore } from "@/platform/keyValueStore";
import { CachedAsyncStorage } from "./CachedAsyncStorage";

test("answers from memory and looks again behind it, until the value is too old", async () => {
  jest.useFakeTimers();
  const read = jest.spyOn(keyValueStore, "getItem");
  await keyValueStore.setItem("place", "Paris");
  expect(await CachedAsyncStorage.getItem("place")).toBe("Paris");

  await keyValueStore.setItem("place", "Rome");
  jest.advanceTimersByTime(9_000);
  const answers = [CachedAsyncStorage.getItem("place"), CachedAsyncStorage.getItem("place")];
  expect(await Promise.all(answers)).toEqual(["Paris", "Paris"]);
  expect(read).toHaveBeenCalledTimes(2);
  expect(await CachedAsyncStorage.getItem("place")).toBe("Rome");

  await keyValueStore.setItem("place", "Oslo");
  jest.advanceTimersByTime(10_001);
  expect(await CachedAsyncStorage.getItem("place")).toBe("Oslo");
});

test("a value that is set while the store is read stays", async () => {
  await CachedAsyncStorage.setItem("beacons", "one");
  const early = CachedAsyncStorage.getItem("beacons");
  await CachedAsyncStorage.setItem("beacons", "two");
  await early;
  expect(await CachedAsyncStorage.getItem("beacons")).toBe("two");
});
