import type { LongPressActionKey } from "@/features/feed/actions/productActions";

export const PRODUCT_CARD_TEST_ID = "PRODUCT_CARD";
export const PRODUCT_CARD_RATING_TEST_ID = "PRODUCT_CARD_RATING";

/** Width over height. */
export const DEFAULT_PRODUCT_CARD_IMAGE_ASPECT_RATIO = 1;
export const RECTANGULAR_PRODUCT_CARD_IMAGE_ASPECT_RATIO = 0.82;

// What a long press offers, in this order.

/** Where products can't be hidden. */
export const DEFAULT_LONG_PRESS_ACTIONS = [
  "visit_reze",
  "see_similar_products",
  "share",
  "report",
] as const satisfies readonly LongPressActionKey[];

export const FEEDBACK_LONG_PRESS_ACTIONS = [
  "visit_reze",
  "see_similar_products",
  "share",
  "hide",
  "report",
] as const satisfies readonly LongPressActionKey[];

/** For lists of saved products. */
export const FAVORITED_LONG_PRESS_ACTIONS = [
  "visit_reze",
  "see_similar_products",
  "share",
  "unfavorite",
  "report",
] as const satisfies readonly LongPressActionKey[];
