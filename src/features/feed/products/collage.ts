interface Placement {
  /** Fractions of the collage's width and height. */
  x: number;
  y: number;
  rotation?: string;
  /** Negative under the other pictures. */
  zIndex?: number;
}

/** Of the pictures in a collage, in their order. */
export const POSITIONS: readonly Placement[] = [
  { x: 0.05, y: 0.1, rotation: "12deg" },
  { x: 0.5, y: 0, rotation: "-0.66deg" },
  { x: 0.4, y: 0.45, rotation: "12deg" },
  { x: -0.1, y: 0.5, rotation: "-10.1deg" },
  { x: 0.65, y: 0.2, rotation: "-15.76deg", zIndex: -1 },
  { x: 0.65, y: 0.65, rotation: "-3.76deg", zIndex: -1 },
];

/** Where a picture of a collage lies; `xPos` and `yPos` in percent. */
export function toProductListItemCard({ itemIndex }: { itemIndex: number }) {
  const { x, y, rotation, zIndex }: Placement = POSITIONS[itemIndex] ?? { x: 0, y: 0 };
  return {
    position: "absolute",
    rotation,
    xPos: 100 * x,
    yPos: 100 * y,
    zIndex,
    rowPaddingOverride: "space-0",
  } as const;
}
