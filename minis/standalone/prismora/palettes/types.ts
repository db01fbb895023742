export interface PaletteColor {
  /** One of its kind in the palette. */
  name: string;
  hex: string;
}

/** What the mini knows about one of the twelve palettes. */
export interface Palette {
  /** A season such as "deep-winter". */
  id: string;
  title: string;
  /** The season's own colour. White can be read on it. */
  backgroundColor: string;
  bestColors: { colors: readonly (Omit<PaletteColor, "hex"> & { hex?: string })[] };
  seasonLogoUrl?: string;
  /** Whom it suits, and why. */
  description: string;
  neutrals: string;
  metals: string;
  patterns: string;
}
