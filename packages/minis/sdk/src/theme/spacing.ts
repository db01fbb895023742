const steps = {
  "space-2": 2,
  "space-4": 4,
  "space-8": 8,
  "space-12": 12,
  "space-16": 16,
  "space-20": 20,
  "space-24": 24,
  "space-32": 32,
  "space-36": 36,
  "space-40": 40,
  "space-48": 48,
  "space-64": 64,
} as const;

const names = {
  xxxs: 2,
  xxs: 4,
  xs: 8,
  "xs-s": 12,
  s: 16,
  gutter: 20,
  m: 24,
  l: 32,
  section: 36,
  xl: 40,
  xxl: 48,
  xxxl: 64,
} as const;

const layout = {
  "screen-margin": steps["space-20"],
  "section-gap": steps["space-36"],
  "card-row-gutter": steps["space-8"],
  "card-padding": steps["space-16"],
} as const;

const distances = { ...steps, ...names, ...layout };
type Distance = keyof typeof distances;

const negative = Object.fromEntries(
  Object.entries(distances).map(([name, points]) => [`-${name}`, -points]),
) as { readonly [Name in `-${Distance}`]: number };

/** Distances in points. Minis know them by their steps or by their older names. */
export const Spacing = { none: 0, "space-0": 0, ...distances, ...negative, auto: "auto" } as const;

export type SpacingToken = keyof typeof Spacing;
