import { shuffle } from "es-toolkit/array/shuffle";

/** Exactly `count` of the items. Too few of them repeat, in random order. */
export function fillProductGrid<Item>(items: readonly Item[], count: number): Item[] {
  if (items.length === 0 || items.length >= count) return items.slice(0, count);
  const repeated = Array.from(
    { length: count - items.length },
    () => items[Math.floor(Math.random() * items.length)] as Item,
  );
  return shuffle([...items, ...repeated]);
}
