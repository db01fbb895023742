import { ITEM_WIDTH, type Transform } from "../board";

export interface Placed {
  id: string;
  transform: Transform;
}

interface Point {
  x: number;
  y: number;
}

/** In points, whatever small an item has become. */
export const MIN_TOUCH_SIZE = 44;

/** What lies uppermost under a point of the canvas. */
export function itemAt({ x, y }: Point, placed: readonly Placed[]): Placed | undefined {
  "worklet";
  return placed.findLast(({ transform: { translateX, translateY, scale, rotation } }) => {
    const right = x - translateX - ITEM_WIDTH / 2;
    const down = y - translateY - ITEM_WIDTH / 2;
    const [cos, sin] = [Math.cos(rotation), Math.sin(rotation)];
    const reach = Math.max(ITEM_WIDTH * scale, MIN_TOUCH_SIZE) / 2;
    return Math.abs(right * cos + down * sin) <= reach && Math.abs(down * cos - right * sin) <= reach;
  });
}
