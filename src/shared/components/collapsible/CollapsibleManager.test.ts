import { keyValueStore } from "@/platform/keyValueStore";
import { ALL_COLLAPSIBLES_KEY, CollapsibleManager } from "./CollapsibleManager";

const daysAgo = (days: number) => Date.now() - days * 24 * 60 * 60 * 1000;

test("a section stays collapsed, for its like too, until nobody has touched it for 90 days", async () => {
  const stored = { fresh: -daysAgo(89), old: -daysAgo(91), broken: "x" };
  await keyValueStore.setItem(ALL_COLLAPSIBLES_KEY, JSON.stringify(stored));
  await CollapsibleManager.init();
  const [fresh, old, sameAsOld] = ["fresh", "old", "old"].map((id) => new CollapsibleManager(id));
  expect([fresh?.collapsed.value, old?.collapsed.value]).toEqual([true, false]);

  old?.toggle();
  expect(sameAsOld?.collapsed.value).toBe(true);
  expect([old?.getInitialStyle(), sameAsOld?.getInitialStyle()]).toEqual([
    {},
    { maxHeight: 0, opacity: 0, rotation: 0 },
  ]);
  const saved = JSON.parse((await keyValueStore.getItem(ALL_COLLAPSIBLES_KEY)) ?? "");
  expect(Object.keys(saved)).toEqual(["fresh", "old"]);
});
