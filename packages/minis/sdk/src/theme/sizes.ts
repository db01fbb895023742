import { StyleSheet } from "react-native";

/** Larger than any view: gives pills and circles. */
const ROUND = 9999;

/** Corner radii in points, by their current and their older names. */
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
  "radius-max": ROUND,
  none: 0,
  xs: 4,
  xs100: 6,
  s: 8,
  s100: 10,
  m: 12,
  l: 16,
  xl: 20,
  xxl: 28,
  max: ROUND,
} as const;

export type RadiusToken = keyof typeof BorderRadii;

/** Points of each icon size; minis lay out their screens by them. */
export const ICON_SIZES = { xxs: 12, xs: 16, s: 20, m: 24, l: 48, xl: 64, xxl: 72 } as const;

export type IconSize = keyof typeof ICON_SIZES;

/** The thinnest line that the screen can draw. */
export const MIN_BORDER_WIDTH = StyleSheet.hairlineWidth;

/** The measures of text buttons; heights are in points. */
export const buttonSizeVariants = {
  s: {
    minHeight: 20,
    paddingVertical: "space-4",
    textVariant: "buttonSmall",
    iconMarginRight: "space-8",
    gradientHeight: 4,
    borderRadius: "radius-8",
  },
  m: {
    minHeight: 32,
    paddingVertical: "space-8",
    textVariant: "buttonMedium",
    iconMarginRight: "space-16",
    gradientHeight: 8,
    borderRadius: "radius-8",
  },
  l: {
    minHeight: 44,
    paddingVertical: "space-12",
    textVariant: "buttonLarge",
    iconMarginRight: "space-16",
    gradientHeight: 12,
    borderRadius: "radius-12",
  },
} as const;

export type ButtonSize = keyof typeof buttonSizeVariants;
