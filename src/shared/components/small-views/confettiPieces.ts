import { Palette } from "@/core/theme/palette";

/** All distances are fractions of the view's width or height, and the whole fall takes the time 1. */
export interface Piece {
  id: number;
  color: string;
  /** Points. */
  length: number;
  x: number;
  y: number;
  speedX: number;
  speedY: number;
  gravity: number;
  /** How far it swings to the sides. */
  sway: number;
  /** Degrees. */
  turning: number;
}

const { Purple, Green, Red } = Palette;
const colors = [Purple.P40, Purple.L30, Purple.L20, Green.L30, Red.L30, "#FFB84D"];

const between = (low: number, high: number) => low + Math.random() * (high - low);

const piecesOf = (
  count: number,
  flight: (index: number) => Omit<Piece, "id" | "color" | "length" | "turning">,
) =>
  Array.from({ length: count }, (_, index): Piece => {
    const color = colors[index % colors.length] as string;
    return { id: index, color, length: between(6, 14), turning: between(-900, 900), ...flight(index) };
  });

/** Thrown up from both lower corners. */
export const thrown = () =>
  piecesOf(70, (index) => {
    const isLeft = index % 2 === 0;
    return {
      x: isLeft ? -0.05 : 1.05,
      y: 0.85,
      speedX: between(0.2, 1.2) * (isLeft ? 1 : -1),
      speedY: between(-3.2, -1.6),
      gravity: 3,
      sway: 0.01,
    };
  });

/** Falling from above like snow. */
export const falling = () =>
  piecesOf(70, () => ({
    x: between(0, 1),
    y: between(-0.7, -0.05),
    speedX: between(-0.1, 0.1),
    speedY: between(1.1, 1.8),
    gravity: 0.3,
    sway: between(0.01, 0.04),
  }));
