import { Dimensions } from "react-native";

// In points.
export const CARD_WIDTH = 180;
export const CARD_HEIGHT = 210;
const CARD_GAP = 14;
/** From one cell to the next. */
export const STEP_X = CARD_WIDTH + CARD_GAP;
export const STEP_Y = CARD_HEIGHT + CARD_GAP;

const { width, height } = Dimensions.get("screen");

/** The cells that get a card: those on the screen, and some around it that are ready when they come into view. */
export const VISIBLE_GRID_SIZE = {
  cols: Math.ceil(width / STEP_X) + 4,
  rows: Math.ceil(height / STEP_Y) + 4,
};

export interface Point {
  x: number;
  y: number;
}

/** Names a cell. */
export function cellKey(x: number, y: number) {
  "worklet";
  return `${x},${y}`;
}
