import { type CanvasItem, ITEM_WIDTH, type Transforms } from "../board";

type Item = Pick<CanvasItem, "id">;

/** Whether two squares meet, as they would lie without being turned. */
export function doItemsOverlap(a: Item, b: Item, transforms: Transforms) {
  const [one, other] = [transforms[a.id], transforms[b.id]];
  if (!one || !other) return false;
  const reach = (ITEM_WIDTH * (one.scale + other.scale)) / 2;
  return (
    Math.abs(one.translateX - other.translateX) <= reach &&
    Math.abs(one.translateY - other.translateY) <= reach
  );
}

/** Above the next item that it overlaps, or else simply above the next. */
export const moveItemForwardIntelligently = <Moved extends Item>(
  items: Moved[],
  id: string,
  transforms: Transforms,
) => move(items, id, transforms, 1);

/** The same downwards. */
export const moveItemBackwardIntelligently = <Moved extends Item>(
  items: Moved[],
  id: string,
  transforms: Transforms,
) => move(items, id, transforms, -1);

function move<Moved extends Item>(items: Moved[], id: string, transforms: Transforms, step: 1 | -1): Moved[] {
  const from = items.findIndex((item) => item.id === id);
  const moved = items[from];
  const neighbour = items[from + step];
  if (!moved || !neighbour) return items;
  let to = from + step;
  for (let other = items[to]; other && !doItemsOverlap(moved, other, transforms); other = items[to])
    to += step;
  const partner = items[to] ?? neighbour;
  return items.map((item) => (item === moved ? partner : item === partner ? moved : item));
}
