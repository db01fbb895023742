import { seasonLogos } from "./seasonLogos";
import type { Palette } from "./types";

const seasonLogoUrl = seasonLogos.winter;

export const WINTER_PALETTES: readonly Palette[] = [
  {
    id: "deep-winter",
    title: "Deep Winter",
    backgroundColor: "#1E2A52",
    seasonLogoUrl,
    description:
      "Dark hair, dark eyes and a cool glow: you carry colors that would swallow others. Go for rich, inky shades with one bright accent.",
    bestColors: {
      colors: [
        { name: "Emerald", hex: "#00694A" },
        { name: "Claret", hex: "#8E1030" },
        { name: "Sapphire", hex: "#123F9C" },
        { name: "Royal purple", hex: "#4A1F7C" },
        { name: "Magenta", hex: "#B3125F" },
        { name: "Pine", hex: "#0B4238" },
        { name: "Midnight", hex: "#141D3D" },
        { name: "Ice lilac", hex: "#DAD5F1" },
        { name: "Pure white", hex: "#FFFFFF" },
      ],
    },
    neutrals: "Black, charcoal, ink navy",
    metals: "Polished silver, platinum",
    patterns: "Large, with a strong contrast",
  },
  {
    id: "cool-winter",
    title: "Cool Winter",
    backgroundColor: "#234B91",
    seasonLogoUrl,
    description:
      "Everything about you is cool, without a trace of gold. Blue is your best friend, and every color that has some blue in it.",
    bestColors: {
      colors: [
        { name: "Cobalt", hex: "#1747B0" },
        { name: "Raspberry", hex: "#B5174F" },
        { name: "Violet", hex: "#5B36A4" },
        { name: "Blue spruce", hex: "#0E5F63" },
        { name: "Orchid", hex: "#B4459D" },
        { name: "Cherry", hex: "#B00D2A" },
        { name: "Glacier", hex: "#9CC7E8" },
        { name: "Frosted pink", hex: "#F3CFE0" },
        { name: "Slate", hex: "#47536B" },
      ],
    },
    neutrals: "Navy, cool gray, snow white",
    metals: "Silver, white gold",
    patterns: "Clear lines, blue on white",
  },
  {
    id: "bright-winter",
    title: "Bright Winter",
    backgroundColor: "#9B0F5B",
    seasonLogoUrl,
    description:
      "Your eyes sparkle, and your colors may too. Clear, saturated shades wake you up; dusty ones put you to sleep.",
    bestColors: {
      colors: [
        { name: "Fuchsia", hex: "#D6127D" },
        { name: "Electric blue", hex: "#1257E0" },
        { name: "True red", hex: "#D0102C" },
        { name: "Kelly green", hex: "#00894B" },
        { name: "Ultraviolet", hex: "#5B2BC9" },
        { name: "Turquoise", hex: "#00A5B5" },
        { name: "Lemon ice", hex: "#F8F19A" },
        { name: "Jet", hex: "#121216" },
        { name: "Bright white", hex: "#FDFEFF" },
      ],
    },
    neutrals: "Black, bright white, cobalt navy",
    metals: "Shiny silver, crystal",
    patterns: "Graphic, two clear colors",
  },
];
