import { mapValues } from "es-toolkit/object/mapValues";
import { Colors as appColors, type BaseColorToken } from "@/core/theme/colors";

/** Every current colour token with its value in the light and the dark theme: the app's own, and one of the minis. */
export const Colors = { ...appColors, "bg-fill-hover": appColors["bg-fill-secondary"] } as const;

/** The older names, which minis still use, and what each has become. */
const successors = {
  "foregrounds-regular": "text",
  "foregrounds-secondary": "text-secondary",
  "foregrounds-subdued": "text-tertiary",
  "foregrounds-primary": "text-brand",
  // These two stand on pictures and films, which are the same in both themes.
  "foregrounds-contrasting": "text-fixed-light",
  "foregrounds-contrasting-inverted": "text-fixed-dark",
  "backgrounds-regular": "bg-fill",
  "backgrounds-subdued": "bg-fill-secondary",
  "backgrounds-placeholder": "bg-fill-placeholder",
  "backgrounds-overlay": "bg-overlay-fixed-dark-40",
  "backgrounds-dangerous": "bg-fill-critical",
  "borders-regular": "border",
  "dividers-regular": "border-secondary",
  "dividers-section": "border-tertiary",
  "opaque-black": "bg-fill-fixed-dark",
  "opaque-white": "bg-fill-fixed-light",
  "shadows-soft": "bg-fill-fixed-dark",
  "sheet-background": "bg-fill",
  "text-shadow-30": "bg-overlay-fixed-dark-30",
  "primary-button-background": "bg-fill-brand",
  "unbranded-button-background": "bg-fill-inverse",
  "tertiary-button-background": "bg-fill-secondary",
  "tertiary-button-foreground": "text",
  "highlights-discounted": "text-caution",
  "highlights-dangerous": "text-critical",
  "highlights-success": "text-success",
  "rating-stars-fill": "icon-stars",
  "rating-stars-void": "bg-fill-tertiary",
  "checkbox-checked": "border-input-active",
  "checkbox-unchecked-border": "border-input",
  "progress-bar-empty": "bg-overlay-fixed-light-60",
  "product-image-overlay": "bg-overlay-fixed-dark-04",
  "image-tint-light": "bg-fill-secondary",
} as const satisfies { readonly [name: string]: BaseColorToken };

export const DeprecatedLightModeColors = mapValues(successors, (token): string => Colors[token].light);
export const DeprecatedDarkModeColors = mapValues(successors, (token): string => Colors[token].dark);

export const LightModeColors = {
  ...mapValues(Colors, ({ light }): string => light),
  ...DeprecatedLightModeColors,
};
export const DarkModeColors = {
  ...mapValues(Colors, ({ dark }): string => dark),
  ...DeprecatedDarkModeColors,
};

export type ColorToken = keyof typeof LightModeColors;
