import { addQueryString } from "@/core/url";

/** The address of a small square picture, cut from the middle of the one at `url`. */
export function squareThumbnail(url: string | null | undefined) {
  if (!url) return undefined;
  const wishes = { width: "210", height: "210", crop: "center" };
  return Object.entries(wishes).reduce(
    (baseUrl, [key, value]) => addQueryString({ baseUrl, key, value }),
    url.replace(/\/$/, ""),
  );
}
