import { TextColor } from "@app/schema";

/** The theme's colour for a text colour of the server. One that is newer than the app has none. */
export const SERVER_TEXT_COLOR_MAP = {
  [TextColor.TEXT]: "text",
  [TextColor.TEXT_BRAND]: "text-brand",
  [TextColor.TEXT_BRAND_SECONDARY]: "text-brand-secondary",
  [TextColor.TEXT_CAUTION]: "text-caution",
  [TextColor.TEXT_CRITICAL]: "text-critical",
  [TextColor.TEXT_FIXED_DARK]: "text-fixed-dark",
  [TextColor.TEXT_FIXED_LIGHT]: "text-fixed-light",
  [TextColor.TEXT_FIXED_LIGHT_SECONDARY]: "text-fixed-light-secondary",
  [TextColor.TEXT_INVERSE]: "text-inverse",
  [TextColor.TEXT_PLACEHOLDER]: "text-placeholder",
  [TextColor.TEXT_SECONDARY]: "text-secondary",
  [TextColor.TEXT_SECONDARY_INVERSE]: "text-secondary-inverse",
  [TextColor.TEXT_SUCCESS]: "text-success",
  [TextColor.TEXT_SUCCESS_SECONDARY]: "text-success-secondary",
  [TextColor.TEXT_SUCCESS_TERTIARY]: "text-success-tertiary",
  [TextColor.TEXT_TERTIARY]: "text-tertiary",
} as const;
