import { keyValueStore } from "@/platform/keyValueStore";
import { bringBack, setAside } from "./setAside";

afterEach(() => jest.restoreAllMocks());

test("what a full phone has no room for twice is out of the next user's reach all the same", async () => {
  await keyValueStore.setItem("@tovo-minis/diary/photo", "x".repeat(600));
  const { setItem } = keyValueStore;
  jest.spyOn(keyValueStore, "setItem").mockImplementation(async (key, value) => {
    const keys = await keyValueStore.getAllKeys();
    const texts = await Promise.all(keys.map((each) => keyValueStore.getItem(each)));
    if (texts.join("").length + value.length > 1000) throw new Error("The disk is full");
    await setItem(key, value);
  });

  await setAside("@tovo-minis/", "13");
  expect(await keyValueStore.getItem("@tovo-minis/diary/photo")).toBeNull();
  await bringBack("@tovo-minis/", "13");
  expect(await keyValueStore.getItem("@tovo-minis/diary/photo")).toHaveLength(600);
});

test("what can't be written elsewhere stays where it was, and the others still move", async () => {
  await keyValueStore.setItem("@tovo-minis/diary/photo", "a face");
  await keyValueStore.setItem("@tovo-minis/planner/outfits", "[]");
  const { setItem } = keyValueStore;
  const refuse = (refused: string) =>
    jest.spyOn(keyValueStore, "setItem").mockImplementation(async (key, value) => {
      if (key === refused) throw new Error("The disk is full");
      await setItem(key, value);
    });

  refuse("@set-aside/13/@tovo-minis/diary/photo");
  await setAside("@tovo-minis/", "13");
  expect(await keyValueStore.getItem("@tovo-minis/diary/photo")).toBe("a face");
  expect(await keyValueStore.getItem("@tovo-minis/planner/outfits")).toBeNull();

  refuse("@tovo-minis/planner/outfits");
  await bringBack("@tovo-minis/", "13");
  jest.restoreAllMocks();
  await bringBack("@tovo-minis/", "13");
  expect(await keyValueStore.getItem("@tovo-minis/planner/outfits")).toBe("[]");
});
