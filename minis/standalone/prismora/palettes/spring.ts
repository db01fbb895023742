import { seasonLogos } from "./seasonLogos";
import type { Palette } from "./types";

const seasonLogoUrl = seasonLogos.spring;

export const SPRING_PALETTES: readonly Palette[] = [
  {
    id: "bright-spring",
    title: "Bright Spring",
    backgroundColor: "#B5331C",
    seasonLogoUrl,
    description:
      "Warm, clear and full of life. Colors straight from the paint box look natural on you; mix two of them and add a smile.",
    bestColors: {
      colors: [
        { name: "Coral red", hex: "#F0473A" },
        { name: "Lagoon blue", hex: "#0093C4" },
        { name: "Grass", hex: "#3FA535" },
        { name: "Sunflower", hex: "#FFC21F" },
        { name: "Hot pink", hex: "#E8397F" },
        { name: "Tangerine", hex: "#FF7F2A" },
        { name: "Iris", hex: "#5F4BC6" },
        { name: "Aqua", hex: "#4CCFC4" },
        { name: "Warm white", hex: "#FFF9EA" },
      ],
    },
    neutrals: "Warm white, clear navy, camel",
    metals: "Shiny yellow gold",
    patterns: "Playful, many colors at once",
  },
  {
    id: "light-spring",
    title: "Light Spring",
    backgroundColor: "#A1542F",
    seasonLogoUrl,
    description:
      "Light and sunny, like the first warm morning of the year. Soft, clear colors with a little yellow in them are yours.",
    bestColors: {
      colors: [
        { name: "Peach", hex: "#FFB78F" },
        { name: "Apple green", hex: "#A9D477" },
        { name: "Clear aqua", hex: "#7DD3D2" },
        { name: "Buttercup", hex: "#FFDE7A" },
        { name: "Salmon", hex: "#FA8F7D" },
        { name: "Light violet", hex: "#A99BE3" },
        { name: "Poppy", hex: "#EF5A4C" },
        { name: "Vanilla", hex: "#FFF1D2" },
        { name: "Sand", hex: "#D9BB8F" },
      ],
    },
    neutrals: "Sand, vanilla, light camel",
    metals: "Light gold, rose gold",
    patterns: "Airy flowers, small dots",
  },
  {
    id: "warm-spring",
    title: "Warm Spring",
    backgroundColor: "#8F5E00",
    seasonLogoUrl,
    description:
      "Golden and fresh at once. Think of an orchard: ripe apricots, new leaves and a blue sky above them.",
    bestColors: {
      colors: [
        { name: "Apricot", hex: "#F9A04F" },
        { name: "Leaf", hex: "#7DAA2D" },
        { name: "Golden yellow", hex: "#F7BD2A" },
        { name: "Warm coral", hex: "#F26D50" },
        { name: "Turquoise", hex: "#1FA7A0" },
        { name: "Geranium", hex: "#DD3B2B" },
        { name: "Blue sky", hex: "#5FB0DA" },
        { name: "Buttermilk", hex: "#FDEBBF" },
        { name: "Cinnamon", hex: "#A9652F" },
      ],
    },
    neutrals: "Buttermilk, camel, cinnamon",
    metals: "Yellow gold",
    patterns: "Fruit, leaves, warm stripes",
  },
];
