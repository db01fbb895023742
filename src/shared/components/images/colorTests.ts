import { colord, extend } from "colord";
import a11y from "colord/plugins/a11y";

extend([a11y]);

// Merchants choose these colours: text that is no colour counts as black and never throws.

/** Whether light contents stand out on the colour. */
export const isColorDark = (color: string) => colord(color).isDark();

/** The same for large areas and pictures, where middle tones carry light contents better. */
export function isDarkColor(color: string) {
  const { l, ...rest } = colord(color).toHsl();
  return colord({ ...rest, l: l * 0.8 }).isDark();
}

/** Where white and black text can be read equally well. */
const MIDDLE_LUMINANCE = 0.18;

/** Whether light text can be read on the colour better than dark text. */
export const isLightTextClearerOn = (color: string) => colord(color).luminance() < MIDDLE_LUMINANCE;

/** Whether small text of the one colour can be read on the other. */
export const isReadableOn = (text: string, ground: string) => colord(text).contrast(ground) >= 4.5;

const lightness = (color: string) => colord(color).toHsl().l;

/** No colour counts as white, the page's own. */
export const colorIsNearWhite = (color?: string | null) => !color || lightness(color) > 98;

export const colorIsNearBlack = (color?: string | null) => !!color && lightness(color) < 10;

/** By so many of the 100 steps from black to white; a negative amount darkens. */
export function lightenColorAbsolute(color: string, amount = 10) {
  const hsl = colord(color).toHsl();
  return colord({ ...hsl, l: hsl.l + amount }).toHex();
}

/** Red, green and blue from 0 to 255, with an alpha from 0 to 1 where the text has eight digits. */
export function hexToRgb(hex: string): { r: number; g: number; b: number; a?: number } | undefined {
  const digits = hex.replace("#", "");
  if (!/^([\da-f]{6}|[\da-f]{8})$/i.test(digits)) return undefined;
  const pair = (index: number) => Number.parseInt(digits.slice(index * 2, index * 2 + 2), 16);
  const rgb = { r: pair(0), g: pair(1), b: pair(2) };
  return digits.length === 8 ? { ...rgb, a: pair(3) / 255 } : rgb;
}
