import { AUTUMN_PALETTES } from "./autumn";
import { SPRING_PALETTES } from "./spring";
import { SUMMER_PALETTES } from "./summer";
import type { Palette, PaletteColor } from "./types";
import { WINTER_PALETTES } from "./winter";

export const PALETTES_CONTENT: readonly Palette[] = [
  ...WINTER_PALETTES,
  ...AUTUMN_PALETTES,
  ...SUMMER_PALETTES,
  ...SPRING_PALETTES,
];

/** The first one for an id that nobody knows. */
const paletteOf = (paletteId: string) =>
  (PALETTES_CONTENT.find(({ id }) => id === paletteId) ?? PALETTES_CONTENT[0]) as Palette;

export type ColorContent = ReturnType<typeof getColorContent>;

/** What the result says about a palette. The lists are new ones at each call. */
export function getColorContent(paletteId: string) {
  const palette = paletteOf(paletteId);
  const colorPalettes: PaletteColor[] = palette.bestColors.colors.map(({ name, hex = "#000000" }) => ({
    name,
    hex,
  }));
  return {
    modalInfo: palette,
    colorPalettes,
    info: { themeName: palette.title, colorPalettes },
    seasonLogoUrl: palette.seasonLogoUrl ?? "",
  };
}

export const getSeasonLabel = (paletteId: string) => paletteOf(paletteId).title;

export const getSeasonBackgroundColor = (paletteId: string) => paletteOf(paletteId).backgroundColor;
