import { PARTNERS } from "@app/minis-platform/partners";

/** The mini's own backend. */
export const ENDPOINTS = {
  BOARD: `${PARTNERS.vistrel}/board`,
  DELETE_BOARD: `${PARTNERS.vistrel}/delete_board`,
  DRAFTS: `${PARTNERS.vistrel}/drafts`,
  FEED: `${PARTNERS.vistrel}/feed`,
  LIKE: `${PARTNERS.vistrel}/like`,
  PRIVACY: `${PARTNERS.vistrel}/privacy`,
  PRODUCT_MEDIA_IMAGES: `${PARTNERS.vistrel}/product_media_images`,
  USER_BOARDS: `${PARTNERS.vistrel}/user_boards`,
} as const;
