import { colord } from "colord";
import {
  colorIsNearBlack,
  colorIsNearWhite,
  isDarkColor,
  isLightTextClearerOn,
  lightenColorAbsolute,
} from "@/shared/components/images/colorTests";
import type { ColorToken } from "@/shared/components/theme/theme";

// Steps of lightness, of the 100 from black to white.
export const LIGHTEN_AMOUNT_NEAR_BLACK = 15;
export const LIGHTEN_AMOUNT_DARK = 8;
export const LIGHTEN_AMOUNT_LIGHT = 10;

/** So that what stands on the page in the merchant's very colour can be told from it. */
export function pageColorOf(base: string): string {
  if (colorIsNearBlack(base)) return lightenColorAbsolute(base, LIGHTEN_AMOUNT_NEAR_BLACK);
  return lightenColorAbsolute(base, isDarkColor(base) ? LIGHTEN_AMOUNT_DARK : LIGHTEN_AMOUNT_LIGHT);
}

export function overlayTokenOf(base: string | undefined): ColorToken {
  if (!base || colorIsNearWhite(base)) return "bg-overlay-fixed-dark-10";
  return isDarkColor(base) ? "bg-overlay-fixed-light-10" : "bg-overlay-fixed-light-20";
}

/** The merchant's own colour, as dark as light texts need it. */
export const darkColorOf = (base: string) =>
  isLightTextClearerOn(base) ? base : colord({ ...colord(base).toHsl(), l: 22 }).toHex();
