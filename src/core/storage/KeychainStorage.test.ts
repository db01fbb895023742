import { KeychainCache } from "./KeychainStorage";

function makeStore() {
  const kept = new Map<string, string>();
  return {
    getItem: jest.fn(async (key: string) => kept.get(key) ?? null),
    setItem: jest.fn(async (key: string, value: string) => void kept.set(key, value)),
    removeItem: jest.fn(async (key: string) => void kept.delete(key)),
  };
}

test.each([
  ["true", true],
  ["12", 12],
  ['"text"', "text"],
  ['{"a":1}', '{"a":1}'],
  ["no JSON", "no JSON"],
  [null, null],
])("reads %p as %p, from the store once", async (stored, value) => {
  const store = makeStore();
  if (stored) await store.setItem("key", stored);
  const cache = new KeychainCache(store);
  expect([await cache.get("key"), await cache.get("key")]).toEqual([value, value]);
  expect(store.getItem).toHaveBeenCalledTimes(1);
});

test("writes what is new, and again after a failed write", async () => {
  const store = makeStore();
  const cache = new KeychainCache(store);
  store.setItem.mockRejectedValueOnce(new Error("locked"));
  await expect(cache.set("key", "value")).rejects.toThrow("locked");
  await cache.set("key", "value");
  await cache.set("key", "value");
  expect(store.setItem).toHaveBeenCalledTimes(2);
  expect(await store.getItem("key")).toBe('"value"');
});

test("a read that began before a write does not undo it", async () => {
  const store = makeStore();
  const cache = new KeychainCache(store);
  const early = cache.get("key");
  await cache.set("key", "new");
  await early;
  expect(await cache.get("key")).toBe("new");
});
