import { seasonLogos } from "./seasonLogos";
import type { Palette } from "./types";

const seasonLogoUrl = seasonLogos.summer;

export const SUMMER_PALETTES: readonly Palette[] = [
  {
    id: "cool-summer",
    title: "Cool Summer",
    backgroundColor: "#3F5F94",
    seasonLogoUrl,
    description:
      "Cool and calm, like the sea before noon. Blues, roses and berries with a drop of gray make your skin look clear.",
    bestColors: {
      colors: [
        { name: "Cornflower", hex: "#5D7FC4" },
        { name: "Rose", hex: "#C4607F" },
        { name: "Lavender", hex: "#9A86C8" },
        { name: "Sea green", hex: "#3F8A83" },
        { name: "Mulberry", hex: "#86385F" },
        { name: "Watermelon", hex: "#D2566B" },
        { name: "Powder blue", hex: "#B8CFE8" },
        { name: "Soft navy", hex: "#34466B" },
        { name: "Dove", hex: "#B4B8C2" },
      ],
    },
    neutrals: "Soft navy, dove gray, soft white",
    metals: "Silver, pearl",
    patterns: "Watercolor, fine stripes",
  },
  {
    id: "light-summer",
    title: "Light Summer",
    backgroundColor: "#3B6F86",
    seasonLogoUrl,
    description:
      "Light hair, light eyes, a cool and delicate look. Fresh pastels let you shine, where dark shades would wear you.",
    bestColors: {
      colors: [
        { name: "Sky", hex: "#8FC1E3" },
        { name: "Peony", hex: "#EE9DB6" },
        { name: "Mint", hex: "#A5DCC6" },
        { name: "Wisteria", hex: "#B7A8DE" },
        { name: "Strawberry", hex: "#DE6C80" },
        { name: "Lagoon", hex: "#58AAB4" },
        { name: "Pale lemon", hex: "#F6EFB4" },
        { name: "Periwinkle", hex: "#8C9BDA" },
        { name: "Pebble", hex: "#9AA4AE" },
      ],
    },
    neutrals: "Pebble gray, light navy, milk",
    metals: "Light silver, white gold",
    patterns: "Small flowers, soft gingham",
  },
  {
    id: "soft-summer",
    title: "Soft Summer",
    backgroundColor: "#665A7C",
    seasonLogoUrl,
    description:
      "Cool, but with everything turned down a little. Smoky shades from one family suit you better than any contrast.",
    bestColors: {
      colors: [
        { name: "Mauve", hex: "#9C7C9E" },
        { name: "Eucalyptus", hex: "#7C9C8F" },
        { name: "Denim", hex: "#58749A" },
        { name: "Dusty rose", hex: "#BD8491" },
        { name: "Smoky teal", hex: "#4E757E" },
        { name: "Raisin", hex: "#67455B" },
        { name: "Heather", hex: "#A79DBD" },
        { name: "Mist", hex: "#D5D9DC" },
        { name: "Stone", hex: "#8C8785" },
      ],
    },
    neutrals: "Stone, blue gray, mist",
    metals: "Brushed silver, pewter",
    patterns: "Blurred edges, little contrast",
  },
];
