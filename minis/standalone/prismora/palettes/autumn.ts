/*
 * Holds the three autumn palettes as plain data: id, texts, background and best colours, with one
 * logo for all of them. Nothing is computed here, so a change shows wherever a palette is looked
 * up by its id.
 */
import { seasonLogos } from "./seasonLogos";
import type { Palette } from "./types";

/**
 * Read once, when the module loads, and put into every entry under the same name.
 */
const seasonLogoUrl = seasonLogos.autumn;

/**
 * The ids are keys for other code: cards.ts places "warm-autumn" on cards C, M and N, so a renamed
 * id has to change there too. Each palette lists nine colours with names that differ within it;
 * nine is also the most that PaletteFace draws, in three rows of three. Neutrals, metals and
 * patterns are free text and needn't repeat the listed colours: camel, for one, is a neutral of
 * Warm Autumn without a hex of its own.
 */
export const AUTUMN_PALETTES: readonly Palette[] = [
  {
    id: "warm-autumn",
    title: "Warm Autumn",
    backgroundColor: "#91470F",
    seasonLogoUrl,
    description:
      "Golden from head to toe. Spices, ripe fruit and sunlit woods are your wardrobe; icy pastels are somebody else's.",
    bestColors: {
      colors: [
        { name: "Pumpkin", hex: "#CF5F16" },
        { name: "Moss", hex: "#68702A" },
        { name: "Marigold", hex: "#E09A1E" },
        { name: "Brick", hex: "#9E3B22" },
        { name: "Teal", hex: "#116466" },
        { name: "Caramel", hex: "#B2763C" },
        { name: "Tomato", hex: "#C9381F" },
        { name: "Cream", hex: "#F7E8C8" },
        { name: "Chestnut", hex: "#5E3218" },
      ],
    },
    neutrals: "Camel, chestnut, cream",
    metals: "Yellow gold, brass",
    patterns: "Paisley, leaves, warm checks",
  },
  {
    id: "deep-autumn",
    title: "Deep Autumn",
    backgroundColor: "#5A2319",
    seasonLogoUrl,
    description:
      "Dark and warm, like a forest after rain. Deep, earthy shades bring out your eyes, and black is softer on you as espresso.",
    bestColors: {
      colors: [
        { name: "Forest", hex: "#2F4A26" },
        { name: "Mahogany", hex: "#6B2418" },
        { name: "Burnt orange", hex: "#B84A14" },
        { name: "Petrol", hex: "#0D4A55" },
        { name: "Aubergine", hex: "#4B2140" },
        { name: "Mustard", hex: "#BF8A16" },
        { name: "Bordeaux", hex: "#651526" },
        { name: "Espresso", hex: "#33201A" },
        { name: "Ivory", hex: "#F5EBD6" },
      ],
    },
    neutrals: "Espresso, olive, ivory",
    metals: "Antique gold, bronze, copper",
    patterns: "Animal prints, rich tapestry",
  },
  {
    id: "soft-autumn",
    title: "Soft Autumn",
    backgroundColor: "#6F5B3B",
    seasonLogoUrl,
    description:
      "Gentle and warm, as if seen through evening haze. Muted shades that blend into each other look expensive on you.",
    bestColors: {
      colors: [
        { name: "Sage", hex: "#8B9A6F" },
        { name: "Terracotta", hex: "#B96B4C" },
        { name: "Dusty teal", hex: "#4F7F7C" },
        { name: "Honey", hex: "#D2A55B" },
        { name: "Rosewood", hex: "#9C5A56" },
        { name: "Khaki", hex: "#8A7B55" },
        { name: "Soft plum", hex: "#7A5468" },
        { name: "Oat", hex: "#E8DAC0" },
        { name: "Cocoa", hex: "#6B4D3C" },
      ],
    },
    neutrals: "Oat, taupe, cocoa",
    metals: "Brushed gold, rose gold",
    patterns: "Small, tone on tone",
  },
];
