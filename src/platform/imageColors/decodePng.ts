import { unzlibSync } from "fflate";
import type { Pixels } from "@/core/lib/decodeThumbhash";

/** By colour type: grey, colours, and both with alpha. */
const CHANNELS: Record<number, number> = { 0: 1, 2: 3, 4: 2, 6: 4 };

/** Reads the PNGs that phones write: without palettes, with 8 or 16 bits a channel. */
export function decodePng(png: Uint8Array): Pixels {
  const view = new DataView(png.buffer, png.byteOffset, png.byteLength);
  const [width, height] = [view.getUint32(16), view.getUint32(20)];
  const [depth = 0, type = 0, , , isInterlaced] = png.subarray(24);
  const channels = CHANNELS[type];
  if (!channels || depth < 8 || isInterlaced) throw new Error("This kind of PNG can't be read");

  const step = depth / 8;
  const pixelLength = channels * step;
  const rows = unfilter(unzlibSync(dataOf(png, view)), width * pixelLength, height, pixelLength);
  const hasColors = channels > 2;
  const hasAlpha = channels % 2 === 0;
  const rgba = new Uint8ClampedArray(width * height * 4);
  for (let from = 0, to = 0; to < rgba.length; from += pixelLength, to += 4) {
    // The first byte of two is the higher one.
    const red = rows[from] ?? 0;
    rgba[to] = red;
    rgba[to + 1] = hasColors ? (rows[from + step] ?? 0) : red;
    rgba[to + 2] = hasColors ? (rows[from + 2 * step] ?? 0) : red;
    rgba[to + 3] = hasAlpha ? (rows[from + pixelLength - step] ?? 0) : 255;
  }
  return { width, height, rgba };
}

/** The compressed pixels, which can stand in several chunks. */
function dataOf(png: Uint8Array, view: DataView) {
  const data = new Uint8Array(png.length);
  let length = 0;
  for (let at = 8; at < png.length; at += 12 + view.getUint32(at)) {
    if (view.getUint32(at + 4) !== 0x49444154) continue;
    const chunk = png.subarray(at + 8, at + 8 + view.getUint32(at));
    data.set(chunk, length);
    length += chunk.length;
  }
  return data.subarray(0, length);
}

/** Each byte is stored as its difference from neighbours: those to the left, above, or both. */
function unfilter(data: Uint8Array, rowLength: number, height: number, pixelLength: number) {
  const rows = new Uint8Array(rowLength * height);
  for (let y = 0; y < height; y++) {
    const filter = data[y * (rowLength + 1)];
    for (let x = 0; x < rowLength; x++) {
      const at = y * rowLength + x;
      const left = x < pixelLength ? 0 : (rows[at - pixelLength] ?? 0);
      const above = y ? (rows[at - rowLength] ?? 0) : 0;
      const corner = y && x >= pixelLength ? (rows[at - rowLength - pixelLength] ?? 0) : 0;
      let guess = 0;
      if (filter === 1) guess = left;
      else if (filter === 2) guess = above;
      else if (filter === 3) guess = (left + above) >> 1;
      else if (filter === 4) guess = nearest(left, above, corner);
      rows[at] = (data[y * (rowLength + 1) + 1 + x] ?? 0) + guess;
    }
  }
  return rows;
}

/** The neighbour that comes closest to `left + above - corner`. */
function nearest(left: number, above: number, corner: number) {
  const toLeft = Math.abs(above - corner);
  const toAbove = Math.abs(left - corner);
  const toCorner = Math.abs(left + above - 2 * corner);
  if (toLeft <= toAbove && toLeft <= toCorner) return left;
  return toAbove <= toCorner ? above : corner;
}
