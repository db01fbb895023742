import type { PhotoOptions } from "./types";

interface Size {
  width: number;
  height: number;
}

/** What is taken out of a photo, in its own pixels, and the size that it gets. */
export function frameOf(
  { width, height }: Size,
  { crop, longestSide = Number.POSITIVE_INFINITY }: PhotoOptions,
) {
  const side = Math.min(width, height);
  const cut = crop ? { width: side, height: side } : { width, height };
  const scale = Math.min(1, longestSide / Math.max(cut.width, cut.height));
  return {
    cut: {
      originX: Math.floor((width - cut.width) / 2),
      originY: Math.floor((height - cut.height) / 2),
      ...cut,
    },
    size: {
      width: Math.max(1, Math.round(cut.width * scale)),
      height: Math.max(1, Math.round(cut.height * scale)),
    },
  };
}
