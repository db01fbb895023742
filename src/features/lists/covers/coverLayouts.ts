/** Shares of the cover's width and height, where a picture's top left corner lies. It may hang over the edge. */
export interface LayoutPoint {
  x: number;
  y: number;
}

export interface ImagePosition extends LayoutPoint {
  /** Such as "4.2deg". */
  rotation: string;
  zIndex: number;
}

/** Of a square picture, in points. */
export const IMAGE_SIZES = { xs: 30, s: 48, m: 56, l: 72, xl: 96, xxl: 120 } as const;
export type CoverImageSize = keyof typeof IMAGE_SIZES;

export const CARD_HEIGHT = 200;
/** Degrees: pictures are turned by up to half of it either way. */
const ROTATION_MAX = 20;
/** Milliseconds from one picture to the next. */
export const IMAGE_ENTRY_STAGGER_DELAY = 100;

const layout = (...points: [x: number, y: number][]): LayoutPoint[] => points.map(([x, y]) => ({ x, y }));

const layoutsOfMany = [
  layout([0.25, 0.4], [0.7, -0.25], [-0.1, 0.25], [0.14, -0.2], [0.9, 0.49], [0.59, 0.3]),
  layout([0.4, 0.28], [-0.02, -0.05], [0.76, -0.04], [0.72, 0.46], [0.06, 0.5], [0.32, -0.23]),
  layout([0.25, 0.25], [0.6, 0.25], [-0.05, -0.01], [-0.12, 0.5], [0.91, -0.07], [0.37, -0.3]),
  layout([0.35, 0.31], [0.72, -0.1], [-0.1, 0.35], [0.07, -0.16], [0.85, 0.45], [0.42, -0.22]),
  layout([0.2, 0.12], [0.54, 0.32], [0.8, -0.35], [-0.13, -0.23], [-0.09, 0.42], [0.91, 0.44]),
  layout([0.42, 0.28], [0.23, -0.26], [0.56, -0.31], [-0.12, -0.14], [0.83, 0.41], [-0.03, 0.39]),
];
const layoutsOfFour = [
  layout([0.44, 0.25], [0.54, -0.42], [0.88, 0.4], [0.03, 0.3]),
  layout([0.34, 0.31], [0.26, -0.41], [0.78, 0.28], [-0.08, 0.18]),
  layout([0.58, 0.31], [0.2, 0.28], [0.56, -0.31], [-0.12, 0.14]),
];
const layoutsOfThree = [
  layout([0.75, 0], [-0.12, 0.2], [0.35, 0.3]),
  layout([0.6, 0.35], [0.1, 0.3], [0.3, -0.3]),
  layout([0.6, 0.35], [-0.12, 0.3], [0.27, 0.1]),
];
const layoutsOfTwo = [layout([0.55, 0.37], [0.15, 0.13]), layout([0.6, 0.35], [0.1, 0.13])];
const layoutsOfOne = [layout([0.3, 0.13]), layout([0.32, 0.1]), layout([0.25, 0.12])];

/** A row of pictures along the lower part of a button. */
export const PRODUCT_LIST_BUTTON_IMAGE_LAYOUT = layout(
  [0.005, 0.75],
  [0.18, 0.81],
  [0.36, 0.78],
  [0.54, 0.76],
  [0.7, 0.8],
  [0.87, 0.76],
);
export const PRODUCT_LIST_BUTTON_IMAGE_SHELF_LAYOUT = layout(
  [0.005, 0.85],
  [0.25, 0.87],
  [0.45, 0.86],
  [0.68, 0.87],
  [0.93, 0.89],
);

function getLayouts(imageCount: number) {
  if (imageCount > 4) return layoutsOfMany;
  if (imageCount === 4) return layoutsOfFour;
  if (imageCount === 3) return layoutsOfThree;
  return imageCount === 2 ? layoutsOfTwo : layoutsOfOne;
}

export function getImageSize(imageCount: number): CoverImageSize {
  if (imageCount > 4) return "s";
  return imageCount === 1 ? "l" : "m";
}

export const randomRotation = () => `${(Math.random() - 0.5) * ROTATION_MAX}deg`;

export const generateImagePositionsFromLayout = (points: readonly LayoutPoint[]): ImagePosition[] =>
  points.map((point) => ({
    ...point,
    rotation: randomRotation(),
    zIndex: Math.round(Math.random() * 10),
  }));

/** Scatters pictures over a cover, differently each time. */
export function generateImagePositions(imageCount: number) {
  const layouts = getLayouts(imageCount);
  const chosen = layouts[Math.round(Math.random() * (layouts.length - 1))];
  return generateImagePositionsFromLayout(chosen ?? []);
}
