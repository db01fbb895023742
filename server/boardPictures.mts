// Draws a board as it stood on its canvas.
import type { CanvasItem } from "../minis/legacy/collavo/board.ts";
import type { Board } from "./boards.mts";
import { drawPicture, rasterPicture } from "./samples/pictures.mts";

/** Enough for a large phone. */
const WIDTH = 1080;

export function drawBoard({ color, canvas }: Board): string {
  const { width, itemWidth: side } = canvas;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${WIDTH * 1.5}" viewBox="0 0 ${width} ${width * 1.5}">
<rect width="100%" height="100%" fill="${color}"/>
${canvas.products.map((item) => drawItem(item, side)).join("\n")}
</svg>`;
}

function drawItem({ imageUrl, transform }: CanvasItem, side: number) {
  const href = pictureAt(imageUrl);
  if (!href || !transform) return "";
  const [x, y, scale, rotation] = [
    transform.translateX,
    transform.translateY,
    transform.scale,
    transform.rotation,
  ].map(Number);
  const middle = side / 2;
  const moves = `translate(${x} ${y}) rotate(${((rotation ?? 0) * 180) / Math.PI} ${middle} ${middle}) translate(${middle} ${middle}) scale(${scale}) translate(${-middle} ${-middle})`;
  return `<image width="${side}" height="${side}" transform="${moves}" href="${href}"/>`;
}

/** Pictures within pictures can't be fetched: each brings its own along. */
function pictureAt(address: string): string | undefined {
  const url = new URL(address, "http://localhost");
  const [, name] = /^\/cdn\/(.+)$/.exec(url.pathname) ?? [];
  if (!name) return undefined;
  const cutOut = url.searchParams.get("format") === "png" && rasterPicture(name);
  if (cutOut) return `data:image/webp;base64,${cutOut.toString("base64")}`;
  const svg = drawPicture(name, 600);
  return svg && `data:image/svg+xml;base64,${Buffer.from(svg).toString("base64")}`;
}
