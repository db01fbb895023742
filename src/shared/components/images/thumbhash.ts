import { averageColorOf, decodeThumbhash } from "@/core/lib/decodeThumbhash";
import { kMeansClustering, type Rgb } from "./kMeans";
import { pngDataUrl } from "./pngDataUrl";

type MaybeThumbhash = string | null | undefined;

const MAX_DATA_URLS = 200;
const dataUrls = new Map<string, string>();

/**
 * The preview as a picture of its own, for what needs an address. Image views take the thumbhash itself, which
 * phones decode without holding up the app.
 */
export function getThumbhashDataURL(thumbhash: MaybeThumbhash): string | undefined {
  if (!thumbhash) return undefined;
  const known = dataUrls.get(thumbhash);
  if (known) return known;
  try {
    const url = pngDataUrl(decodeThumbhash(thumbhash));
    if (dataUrls.size >= MAX_DATA_URLS) dataUrls.delete(dataUrls.keys().next().value as string);
    dataUrls.set(thumbhash, url);
    return url;
  } catch {
    // A preview that the server garbled is none.
    return undefined;
  }
}

/** From 0 to 255. */
export const getThumbhashAverageColor = (thumbhash: string): Rgb => averageColorOf(thumbhash);

/** The colour that most of the picture has, from 0 to 255. */
export function getThumbhashDominantColor(thumbhash: MaybeThumbhash, k = 3): Rgb | undefined {
  if (!thumbhash) return undefined;
  try {
    const { rgba } = decodeThumbhash(thumbhash);
    const pixels: Rgb[] = [];
    for (let i = 0; i < rgba.length; i += 4) {
      const [r = 0, g = 0, b = 0, a = 0] = rgba.subarray(i, i + 4);
      if (a > 128) pixels.push({ r, g, b });
    }
    if (pixels.length === 0) return getThumbhashAverageColor(thumbhash);

    const { r, g, b } = kMeansClustering(pixels, k).reduce((largest, cluster) =>
      cluster.count > largest.count ? cluster : largest,
    ).centroid;
    return { r: Math.round(r), g: Math.round(g), b: Math.round(b) };
  } catch {
    return undefined;
  }
}
