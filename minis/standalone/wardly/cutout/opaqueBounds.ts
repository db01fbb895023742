import type { Pixels } from "@app/minis-sdk";

export interface OpaqueBounds {
  left: number;
  top: number;
  /** The last column and row belong to it. */
  right: number;
  bottom: number;
  width: number;
  height: number;
}

/** So many samples on the longer side are enough to find clothes. */
const SAMPLES = 200;
/** Of 255. Softer shadows count as empty. */
const VISIBLE_ALPHA = 10;

/** The part of a picture that can be seen, with a small margin. Undefined for an empty picture. */
export function findOpaqueBounds({ width, height, rgba }: Pixels): OpaqueBounds | undefined {
  const step = Math.max(1, Math.floor(Math.max(width, height) / SAMPLES));
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y += step) {
    for (let x = 0; x < width; x += step) {
      if ((rgba[(y * width + x) * 4 + 3] ?? 0) <= VISIBLE_ALPHA) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = y;
    }
  }
  if (right < 0) return undefined;
  const margin = Math.max(5, Math.floor(Math.min(width, height) / 100));
  left = Math.max(0, left - margin);
  top = Math.max(0, top - margin);
  right = Math.min(width - 1, right + margin);
  bottom = Math.min(height - 1, bottom + margin);
  return { left, top, right, bottom, width: right - left + 1, height: bottom - top + 1 };
}

interface Size {
  width: number;
  height: number;
}

/** A visible part that takes less of the width or height is a speck, not clothes. */
const SPECK = 0.1;

/** Where the whole picture has to lie, so that what is to be seen of it fills the box. */
export function fitInto(box: Size, picture: Size, bounds: OpaqueBounds | undefined, safetyScale = 1) {
  const isSpeck = !bounds || bounds.width < picture.width * SPECK || bounds.height < picture.height * SPECK;
  const shown = isSpeck ? { left: 0, top: 0, ...picture } : bounds;
  const scale = (isSpeck ? 0.9 : safetyScale) * Math.min(box.width / shown.width, box.height / shown.height);
  return {
    left: (box.width - shown.width * scale) / 2 - shown.left * scale,
    top: (box.height - shown.height * scale) / 2 - shown.top * scale,
    width: picture.width * scale,
    height: picture.height * scale,
  };
}
