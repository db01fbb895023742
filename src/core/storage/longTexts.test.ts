import { longTexts } from "./longTexts";

function memoryStore() {
  const entries = new Map<string, string>();
  const store = longTexts(
    {
      getItem: async (key) => entries.get(key) ?? null,
      setItem: async (key, value) => void entries.set(key, value),
      removeItem: async (key) => void entries.delete(key),
    },
    4,
  );
  return { entries, store };
}

test.each(["", "abc", "abcd", "abcdefgh", "abc😀def😀", "a".repeat(41)])(
  "%j comes back whole",
  async (text) => {
    const { entries, store } = memoryStore();
    await store.setItem("key", "an older and much longer text than the others are");
    await store.setItem("key", text);
    expect(await store.getItem("key")).toBe(text);
    expect(Math.max(...Array.from(entries.values(), (piece) => piece.length))).toBeLessThanOrEqual(4);
    await store.removeItem("key");
    expect(entries.size).toBe(0);
  },
);

test("a piece that cannot be read any more is replaced", async () => {
  const { entries, store } = memoryStore();
  await store.setItem("key", "older text");
  const get = entries.get.bind(entries);
  entries.get = (key) => {
    if (key === "key.1" && get(key) === "r te") throw new Error("The key is lost");
    return get(key);
  };
  await store.setItem("key", "new");
  expect(await store.getItem("key")).toBe("new");
});

test("a text that was half written is not there", async () => {
  const { entries, store } = memoryStore();
  await store.setItem("key", "older text");
  const set = entries.set.bind(entries);
  entries.set = (key, value) => {
    if (key === "key.1") throw new Error("The app ended");
    return set(key, value);
  };
  await expect(store.setItem("key", "newer text")).rejects.toThrow("The app ended");
  expect(await store.getItem("key")).toBeNull();
});
