import { ICON_SIZES } from "@/shared/components/icons/sizes";
import { Spacing } from "@/shared/components/theme/sizes";

/** The measures of text buttons; heights are in points and grow with the text. */
export const buttonSizeVariants = {
  s: {
    minHeight: 20,
    paddingVertical: "space-4",
    paddingHorizontal: "space-8",
    textVariant: "buttonSmall",
    iconMarginRight: "space-8",
    gradientHeight: 4,
    borderRadius: "radius-8",
  },
  m: {
    minHeight: 36,
    paddingVertical: "space-8",
    paddingHorizontal: "space-16",
    textVariant: "buttonMedium",
    iconMarginRight: "space-16",
    gradientHeight: 8,
    borderRadius: "radius-10",
  },
  l: {
    minHeight: 44,
    paddingVertical: "space-12",
    paddingHorizontal: "space-24",
    textVariant: "buttonLarge",
    iconMarginRight: "space-16",
    gradientHeight: 12,
    borderRadius: "radius-12",
  },
} as const;

export type ButtonSize = keyof typeof buttonSizeVariants;

/** Half the height of the tallest button, so that circular ones end in half circles. */
export const DEFAULT_BUTTON_BORDER_RADIUS = 36;

/** Around the icon of an icon button. */
export const iconButtonPadding = {
  s: buttonSizeVariants.s.paddingVertical,
  m: buttonSizeVariants.m.paddingVertical,
  l: buttonSizeVariants.l.paddingVertical,
  xl: buttonSizeVariants.l.paddingVertical,
} as const;

export type IconButtonSize = keyof typeof iconButtonPadding;

/** The outer diameter of an icon button. */
export const getIconButtonSizeInPixels = (size: IconButtonSize) =>
  ICON_SIZES[size] + 2 * Spacing[iconButtonPadding[size]];

const TOUCH_SIZE = 44;

/** How far touches beside something must count for it to be hit easily. */
export const touchMargin = (points: number) => Math.max(0, Math.ceil((TOUCH_SIZE - points) / 2));
