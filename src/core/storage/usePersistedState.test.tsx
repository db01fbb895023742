import { act, renderHook } from "@testing-library/react-native";
import { keyValueStore } from "@/platform/keyValueStore";
import { getPersistedState, setPersistedState } from "./persistedState";
import { DateSerializer, type Serializer, SetSerializer } from "./serializers";
import { usePersistedState } from "./usePersistedState";

test.each([
  { stored: null, options: undefined, value: null },
  { stored: null, options: { defaultValue: true }, value: true },
  { stored: "false", options: { defaultValue: true }, value: false },
  { stored: "{not JSON", options: { defaultValue: true }, value: true },
])("reads $stored with $options as $value, after being empty", async ({ stored, options, value }) => {
  const key = `first ${stored} ${options}`;
  if (stored) await keyValueStore.setItem(key, stored);
  const seen: unknown[] = [];
  await renderHook(() => {
    const [current] = usePersistedState(key, options as { defaultValue: boolean });
    seen.push(current);
  });
  expect([seen[0], seen.at(-1)]).toEqual([undefined, value]);
});

test("what is set while the first read runs stays, reaches other users of the key, and null removes it", async () => {
  await keyValueStore.setItem("shared", '"old"');
  const one = await renderHook(() => {
    const state = usePersistedState<string>("shared");
    if (state[0] === undefined) state[1]("new");
    return state;
  });
  const other = await renderHook(() => usePersistedState<string>("shared"));
  expect([one.result.current[0], other.result.current[0]]).toEqual(["new", "new"]);
  await act(async () => other.result.current[1]((before) => `${before}er`));
  expect(one.result.current[0]).toBe("newer");
  expect(await keyValueStore.getItem("shared")).toBe('"newer"');
  await act(async () => one.result.current[1](null));
  expect(other.result.current[0]).toBeNull();
  expect(await keyValueStore.getItem("shared")).toBeNull();
});

test("what is set while the store is read outlasts the old value", async () => {
  await keyValueStore.setItem("late", '"old"');
  const reading = getPersistedState<string>("late");
  setPersistedState("late", "new");
  expect(await reading).toBe("new");
});

test("an update from the value before waits for the first read", async () => {
  await keyValueStore.setItem("count", "4");
  const { result } = await renderHook(() => {
    const state = usePersistedState("count", { defaultValue: 0 });
    if (state[0] === undefined) state[1]((before) => (before ?? 0) + 1);
    return state;
  });
  await act(async () => {});
  expect(result.current[0]).toBe(5);
});

test("a set that was changed in place is written and drawn again", async () => {
  let renders = 0;
  const { result } = await renderHook(() => {
    renders += 1;
    return usePersistedState("set", { defaultValue: new Set<string>(), serializer: SetSerializer });
  });
  const [set, setSet] = result.current;
  await act(async () => setSet(set?.add("a") ?? null));
  const before = renders;
  await act(async () => setSet(set?.add("b") ?? null));
  expect(renders).toBeGreaterThan(before);
  expect(await keyValueStore.getItem("set")).toBe('["a","b"]');
});

test("dates come back, and other text as no date", async () => {
  const read = (text: string, serializer: Serializer<Date>) => serializer.deserialize(text);
  const date = new Date(1234567890123);
  expect(read(DateSerializer.serialize(date), DateSerializer)).toEqual(date);
  await keyValueStore.setItem("date", "soon");
  expect(await getPersistedState("date", DateSerializer)).toBeNull();
});
