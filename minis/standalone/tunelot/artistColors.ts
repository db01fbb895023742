import { mainColorOf } from "@app/minis-sdk";
import { colord } from "colord";

/** White text can be read on it. */
export async function extractBackgroundColor(imageUrl: string) {
  const { h, s } = colord(await mainColorOf(imageUrl)).toHsl();
  return colord({ h, s: Math.min(s, 45), l: 34 }).toHex();
}

export async function extractBrighterColor(imageUrl: string) {
  const { h, s } = colord(await mainColorOf(imageUrl)).toHsl();
  return colord({ h, s: Math.min(s, 60), l: 60 }).toHex();
}

/** By a share of the colour's light: 0 changes nothing, 1 makes it black. */
export function darkenColor(color: string, amount: number) {
  const { r, g, b } = colord(color).toRgb();
  const rest = 1 - amount;
  return colord({ r: r * rest, g: g * rest, b: b * rest }).toHex();
}

/** Answers at once, with the default until the colour of the artist's picture is known. */
function rememberColors(extract: (imageUrl: string) => Promise<string>, defaultColor: string) {
  const colors = new Map<string, string>();
  return (artistId: string, imageUrl?: string) => {
    const known = colors.get(artistId);
    if (known || !imageUrl) return known ?? defaultColor;
    // Also while the picture loads, and for good if it doesn't.
    colors.set(artistId, defaultColor);
    extract(imageUrl).then(
      (color) => colors.set(artistId, color),
      () => undefined,
    );
    return defaultColor;
  };
}

export const getArtistColor = rememberColors(extractBackgroundColor, "#9F8E7F");
export const getBrighterArtistColor = rememberColors(extractBrighterColor, "#CFC0B4");
