import { PARTNERS } from "@app/minis-platform/partners";

export const TRANSLATIONS = {
  read_more: "Show more",
  expired: "has expired",
  quantity: "Quantity",
  description: "Description",
  error_page_title: "Error",
  product_sold_out: "The product '%name%' is already sold out.",
};

/** By the names that the partner's settings have for them. */
export const FONT_SIZES = {
  small: 12,
  base: 14,
  medium: 16,
  large: 18,
  middle: 20,
  xmiddle: 22,
  xlarge: 24,
} as const;

export const NO_IMAGE_URL = `${PARTNERS.velmora}/content/stubs/no_image_mini.png`;

export const errors = {
  default: (title: string | undefined, translations: Partial<typeof TRANSLATIONS> | null | undefined) =>
    errors.product_sold_out(title, translations?.product_sold_out),
  product_sold_out: (title = "", template: string = TRANSLATIONS.product_sold_out) =>
    // By a function: a title may hold a "$1".
    title ? template.replace("%name%", () => title) : template.replace(" '%name%'", ""),
};
