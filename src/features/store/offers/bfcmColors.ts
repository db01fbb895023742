/** Of the great sale in autumn. */
export const BFCM_COLORS = {
  BADGE_TEXT: "#F85E8E",
  CARD_GRADIENT: ["hsla(352, 65%, 15%, 1)", "hsla(343, 68%, 31%, 1)", "hsla(352, 65%, 15%, 1)"],
} as const;
