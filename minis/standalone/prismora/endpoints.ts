/*
 * Builds the addresses of the colour analyst's three calls from one shared base.
 */
import { PARTNERS } from "@app/minis-platform/partners";

export const ENDPOINTS = {
  COLOR_SEASONS: `${PARTNERS.colorAnalyst}/color_seasons`,
  GENERATE_PALETTE: `${PARTNERS.colorAnalyst}/generate_palette`,
  GET_PRODUCTS: `${PARTNERS.colorAnalyst}/palette_products`,
} as const;
