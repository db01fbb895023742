import { Palette } from "./palette";

const { Grayscale, Purple, Green, Red, OxBlood } = Palette;

const both = (color: string) => ({ light: color, dark: color });
const ink = (opacity: number) => `rgba(24, 21, 31, ${opacity})`;
const white = (opacity: number) => `rgba(255, 255, 255, ${opacity})`;

/**
 * Every colour token with its value in the light and the dark theme. "fixed" tokens keep theirs: they stand on
 * pictures and merchants' colours.
 */
export const Colors = {
  text: { light: Grayscale.D93, dark: "#F7F5FA" },
  "text-agent": { light: "#9A2BB8", dark: "#E29BF5" },
  "text-brand": { light: Purple.P40, dark: Purple.L30 },
  "text-brand-banner": { light: Purple.D50, dark: "#D3C9FF" },
  "text-brand-secondary": { light: "#6F4FF0", dark: "#C0B2FF" },
  "text-caution": { light: "#8A4B00", dark: "#F5B95C" },
  "text-critical": { light: Red.D60, dark: Red.L30 },
  "text-fixed-brand": both(Purple.P40),
  "text-fixed-dark": both(Grayscale.D93),
  "text-fixed-light": both(Grayscale.L0),
  "text-fixed-light-secondary": both(white(0.8)),
  "text-inverse": { light: Grayscale.L0, dark: Grayscale.D93 },
  "text-oxblood": { light: OxBlood.P40, dark: "#F0A3B4" },
  "text-placeholder": { light: "#6F6B79", dark: "#9A94A6" },
  "text-secondary": { light: Grayscale.D60, dark: Grayscale.L20 },
  "text-secondary-inverse": { light: Grayscale.L20, dark: Grayscale.D60 },
  "text-success": { light: "#0B7545", dark: Green.L30 },
  "text-success-secondary": { light: Green.D60, dark: "#8AE3B3" },
  "text-success-tertiary": { light: "#2B7A55", dark: "#79C79F" },
  "text-tertiary": { light: Grayscale.D50, dark: Grayscale.L30 },

  bg: { light: Grayscale.L2, dark: Grayscale.D97 },
  "bg-brand": { light: Purple.P40, dark: Purple.L30 },
  "bg-inverse": { light: Grayscale.D93, dark: Grayscale.L0 },

  "bg-fill": { light: Grayscale.L0, dark: Grayscale.D90 },
  "bg-fill-active": { light: Grayscale.L8, dark: Grayscale.D70 },
  "bg-fill-brand": { light: Purple.P40, dark: "#6C4DF4" },
  "bg-fill-brand-banner": { light: Purple.L10, dark: Purple.D80 },
  "bg-fill-brand-secondary": { light: Purple.L15, dark: "#382D6B" },
  "bg-fill-brand-tertiary": { light: Purple.L5, dark: "#241D42" },
  "bg-fill-caution": { light: "#FFEFC7", dark: "#4A3410" },
  "bg-fill-critical": { light: Red.P40, dark: "#D6374E" },
  "bg-fill-critical-secondary": { light: Red.L5, dark: "#43161F" },
  "bg-fill-fixed-dark": both(Grayscale.D93),
  "bg-fill-fixed-dusk": both("#45404F"),
  "bg-fill-fixed-highlight": both("#FFEFB0"),
  "bg-fill-fixed-light": both(Grayscale.L0),
  "bg-fill-float": { light: Grayscale.L0, dark: "#211D28" },
  "bg-fill-inverse": { light: Grayscale.D93, dark: "#F7F5FA" },
  "bg-fill-oxblood-solid": { light: OxBlood.P40, dark: "#A33350" },
  "bg-fill-placeholder": { light: Grayscale.L8, dark: "#322D3B" },
  "bg-fill-secondary": { light: Grayscale.L5, dark: Grayscale.D80 },
  "bg-fill-success": { light: Green.P40, dark: "#12824F" },
  "bg-fill-success-secondary": { light: Green.L5, dark: "#133524" },
  "bg-fill-tertiary": { light: Grayscale.L10, dark: Grayscale.D70 },

  "bg-overlay-fixed-dark-04": both(ink(0.04)),
  "bg-overlay-fixed-dark-10": both(ink(0.1)),
  "bg-overlay-fixed-dark-20": both(ink(0.2)),
  "bg-overlay-fixed-dark-30": both(ink(0.3)),
  "bg-overlay-fixed-dark-40": both(ink(0.4)),
  // On a white picture this is a middle grey, on which a white and a dark icon can both be seen.
  "bg-overlay-fixed-icon": both(ink(0.5)),
  "bg-overlay-fixed-light-04": both(white(0.04)),
  "bg-overlay-fixed-light-10": both(white(0.1)),
  "bg-overlay-fixed-light-20": both(white(0.2)),
  "bg-overlay-fixed-light-40": both(white(0.4)),
  "bg-overlay-fixed-light-60": both(white(0.6)),
  "bg-overlay-fixed-light-75": both(white(0.75)),
  "bg-overlay-highlight": { light: ink(0.05), dark: white(0.12) },
  "bg-overlay-highlight-hover": { light: ink(0.08), dark: white(0.18) },
  "bg-overlay-highlight-inverse": { light: white(0.12), dark: ink(0.08) },
  "bg-overlay-inverse-04": { light: ink(0.04), dark: white(0.04) },

  border: { light: "#E3E0E8", dark: Grayscale.D70 },
  "border-brand": { light: Purple.P40, dark: Purple.L30 },
  "border-critical": { light: Red.D60, dark: Red.L30 },
  "border-image": { light: ink(0.1), dark: white(0.12) },
  "border-input": { light: "#8E8999", dark: "#7B7588" },
  "border-input-active": { light: Grayscale.D93, dark: "#F7F5FA" },
  "border-input-brand-focus": { light: Purple.P40, dark: Purple.L30 },
  "border-secondary": { light: Grayscale.L8, dark: "#2F2A38" },
  "border-tertiary": { light: Grayscale.L5, dark: "#24202B" },

  "icon-stars": { light: "#D97F00", dark: "#FFB84D" },
  transparent: both("transparent"),
} as const satisfies ColorPairs;

/** The colours of product drops. */
export const dropColors = {
  "drops-info-registered-background": { light: Purple.L5, dark: Grayscale.D80 },
  "drops-info-registered-border": { light: Purple.P40, dark: Purple.L20 },
  "drops-info-registered-text-button": { light: Purple.P40, dark: Purple.L20 },
  "drops-countdown-badge-purple": Purple.D60,
  "drops-countdown-badge-green": Green.D70,
  "drops-countdown-badge-gray": Grayscale.L40,
  "drops-info-redesign-background-gray": "#9EA3A6",
  "drops-info-redesign-background-gray-border-start": "#9FA3A6",
  "drops-info-redesign-background-gray-border-end": "#8F9396",
  "drops-info-redesign-background-purple-border-start": "#3C418F",
  "drops-info-redesign-background-purple-border-end": "#2C3180",
} as const satisfies ExtraColors;

export type BaseColorToken = keyof typeof Colors;
export type ColorToken = BaseColorToken | keyof typeof dropColors;

type ColorPairs = { readonly [token: string]: { readonly light: string; readonly dark: string } };

/** New tokens with one colour for both themes, or one for each. */
export type ExtraColors = {
  readonly [token: string]: string | { readonly light: string; readonly dark: string };
};

/** The values of one theme by token. */
export function colorsOf<Extra extends ExtraColors>(type: "light" | "dark", extra: Extra) {
  const entries = Object.entries({ ...Colors, ...extra });
  return Object.fromEntries(
    entries.map(([token, color]) => [token, typeof color === "string" ? color : color[type]]),
  ) as { readonly [Token in BaseColorToken | keyof Extra]: string };
}

export const LightModeColors = colorsOf("light", {});
export const DarkModeColors = colorsOf("dark", {});
