import { StyleSheet } from "react-native";

const steps = {
  "space-0": 0,
  "space-2": 2,
  "space-4": 4,
  "space-6": 6,
  "space-8": 8,
  "space-10": 10,
  "space-12": 12,
  "space-16": 16,
  "space-20": 20,
  "space-24": 24,
  "space-32": 32,
  "space-36": 36,
  "space-40": 40,
  "space-44": 44,
  "space-48": 48,
  "space-64": 64,
  "-space-2": -2,
  "-space-4": -4,
  "-space-8": -8,
  "-space-12": -12,
  "-space-16": -16,
  "-space-20": -20,
  "-space-24": -24,
  "-space-32": -32,
  "-space-36": -36,
  "-space-40": -40,
  "-space-48": -48,
  "-space-64": -64,
} as const;

/** Distances in points. */
export const Spacing = {
  ...steps,
  auto: "auto",
  "screen-margin": steps["space-20"],
  "-screen-margin": steps["-space-20"],
  "section-gap": steps["space-36"],
  "-section-gap": steps["-space-36"],
  "card-row-gutter": steps["space-8"],
  "-card-row-gutter": steps["-space-8"],
  "card-padding": steps["space-16"],
  "-card-padding": steps["-space-16"],
} as const;

export type SpacingToken = keyof typeof Spacing;

/** Corner radii in points; "radius-max" is larger than any view and gives pills and circles. */
export const BorderRadii = {
  "radius-none": 0,
  "radius-4": 4,
  "radius-6": 6,
  "radius-8": 8,
  "radius-10": 10,
  "radius-12": 12,
  "radius-16": 16,
  "radius-20": 20,
  "radius-28": 28,
  "radius-max": 9999,
} as const;

export type RadiusToken = keyof typeof BorderRadii;

/** The thinnest line that the screen can draw. */
export const MIN_BORDER_WIDTH = StyleSheet.hairlineWidth;
