import { keyValueStore } from "@/platform/keyValueStore";
import { bringBack, setAside } from "./setAside";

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
