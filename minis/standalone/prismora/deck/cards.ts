/*
 * Lays out the deck that Loading flies through and times its intro. Cards are written as a plain
 * table, sorted into depth layers by the SDK's helpers, and then looked up again by id to name the
 * camera's home, its stops and its end. The order of the declarations counts, as each is built
 * from those before it.
 */
import { type DeckCard, getCardsForLayers, getLayersForCards } from "@app/minis-sdk";

export const PERSPECTIVE = 600;
export const Z_DISTANCE_TO_CARD = 20;

/** When each part of the intro begins and how long it takes, in milliseconds. */
export const ANIMATIONS = {
  SHINE_EFFECT: { DELAY: 0, DURATION: 1000 },
  SHINE_EFFECT_FADEOUT: { DELAY: 1000, DURATION: 1000 },
  ZOOM_EFFECT: { DELAY: 3000, DURATION: 1000, AMOUNT: 0.9 },
  OTHER_CARDS_FADEIN: { DELAY: 4000, DURATION: 1000 },
  TEXT_FADEIN: { DELAY: 4000, DURATION: 1000 },
  TEXT_FADEOUT: { DURATION: 1000 },
  BACKGROUND_SWITCH_TO_SELECTED_COLOR: { DURATION: 1000 },
  CAMERA_MOVE: {
    OVERSHOOT: 0.01,
    SPRING_CONFIG: {
      mass: 3.9,
      damping: 86,
      stiffness: 166,
      overshootClamping: true,
      // Within a thousandth of its way. The rest takes seconds, and nobody sees it.
      energyThreshold: 1e-6,
    },
  },
} as const;

export const LAYERS_Z_OFFSET = [0, -500, -1000, -1500] as const;

/**
 * Ranges of card depth that meet without a gap. No card stands on an inner border: 560 to 1360 lie
 * in the second range, 1560 to 2460 in the third, 2960 and more in the last, and only N, at 0, in
 * the first.
 */
const layers = [
  { zMin: 0, zMax: 500, z: LAYERS_Z_OFFSET[0] },
  { zMin: 500, zMax: 1400, z: LAYERS_Z_OFFSET[1] },
  { zMin: 1400, zMax: 2800, z: LAYERS_Z_OFFSET[2] },
  { zMin: 2800, zMax: Number.POSITIVE_INFINITY, z: LAYERS_Z_OFFSET[3] },
];

interface PaletteCard extends DeckCard {
  palette: string;
}

/**
 * Shrinks x and y but not z: N's 5000 and 830 become 2250 and 373.5.
 */
const SCALE = 0.45;
const card = (id: string, x: number, y: number, z: number, palette: string): PaletteCard => ({
  id,
  x: x * SCALE,
  y: y * SCALE,
  z,
  palette,
});

export const CARDS = getCardsForLayers(
  [
    card("A", -20, -560, 900, "deep-winter"),
    card("B", 1170, -50, 1160, "soft-summer"),
    card("C", -440, -220, 2460, "warm-autumn"),
    card("D", 2520, 60, 2440, "bright-spring"),
    card("E", -1470, 450, 3360, "light-spring"),
    card("F", 540, 830, 2960, "light-spring"),
    card("G", 1600, 1470, 1560, "soft-summer"),
    card("H", -2460, 1690, 4430, "bright-spring"),
    card("I", 0, 1670, 1760, "deep-winter"),
    card("J", 2720, 3500, 4440, "light-spring"),
    card("K", -500, 2300, 960, "deep-winter"),
    card("L", 540, 2400, 1360, "bright-spring"),
    card("M", 1390, 2300, 560, "warm-autumn"),
    card("N", 5000, 830, 0, "warm-autumn"),
  ],
  layers,
  layers[0],
);

export const LAYERS = getLayersForCards(CARDS, layers);

/**
 * The id must be in CARDS. The cast only quiets the type, and a missing END would already fail at
 * END.z below.
 */
const find = (id: string) => CARDS.find((each) => each.id === id) as PaletteCard;

export const HOME = find("I");
export const END = find("N");
/** Of each round, between home and home. */
export const STOPS = [
  { card: find("G") },
  { card: find("E"), isCheckpoint: true },
  { card: find("F"), z: END.z },
];
