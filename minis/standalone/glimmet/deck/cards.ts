import { type DeckCard, getCardsForLayers, getLayersForCards } from "@app/minis-sdk";

export interface ProductPlace extends DeckCard {
  /** Until the product's picture is there. */
  color: string;
}

const layers = [
  { zMin: -500, zMax: 0, z: 0 },
  { zMin: -1400, zMax: -500, z: -500 },
  { zMin: -2800, zMax: -1400, z: -1000 },
  { zMin: -4000, zMax: -2800, z: -1500 },
] as const;

const colors = {
  blue: "#D5E5FA",
  cyan: "#D2F1F3",
  green: "#DAF0DC",
  magenta: "#F9D9EC",
  pink: "#FCE0E4",
  purple: "#E6DAFA",
  red: "#FBDAD5",
  yellow: "#FBF0CD",
} as const;

const place = (id: string, x: number, y: number, z: number, color: keyof typeof colors): ProductPlace => ({
  id,
  x,
  y,
  z,
  color: colors[color],
});

const home = place("I", 0, 835, -1760, "pink");
const far = place("E", -661.5, 225, -3360, "red");
const passed = place("F", 243, 415, -2960, "blue");
const near = place("N", 2250, 415, 0, "blue");
const end = place("K", -225, 1150, -960, "magenta");

export const places = getCardsForLayers(
  [
    // The one that the camera sees first gets the first product.
    home,
    far,
    passed,
    near,
    end,
    place("A", -9, -280, -900, "cyan"),
    place("B", 526.5, -25, -1160, "magenta"),
    place("C", -198, -110, -2460, "yellow"),
    place("D", 1134, 30, -2440, "green"),
    place("H", -1107, 845, -4430, "purple"),
    place("M", 625.5, 1150, -560, "green"),
  ],
  layers,
);

export const placesByLayer = getLayersForCards(places, layers);

const placed = ({ id }: ProductPlace) => places.find((each) => each.id === id) as ProductPlace;

/** The camera's way: over the second product it flies as high as over the third. */
export const flight = {
  home: placed(home),
  stops: [
    { card: placed(far) },
    { card: placed(passed), z: placed(near).z },
    { card: placed(near), isCheckpoint: true },
  ],
  end: placed(end),
};
