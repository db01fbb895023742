// The design system's names for the styles that the server sends. Each user falls back by itself for a style that
// is not here.
import type {
  BorderRadius,
  ContentNodeIcon,
  FontVariant,
  LogoSize,
  TextVariant as ServerTextVariant,
} from "@app/schema";
import type { AvatarSize } from "@/shared/components/avatar/avatarSizes";
import type { IconName } from "@/shared/components/icons/types";
import type { RadiusToken, TextVariant } from "@/shared/components/theme/theme";

export const SERVER_ICON_MAP: { readonly [Icon in ContentNodeIcon]?: IconName } = {
  GOOGLE_COLORED: "google-logo-colored",
  OUTLOOK: "outlook-logo",
  NOT_INTERESTED: "thumbs-down",
  REMOVE: "delete",
  ADD_TO_CART: "add-to-cart",
  DOWN_ARROW: "arrow-down",
  SEARCH: "search",
  THREAD: "navigation-threads",
  FOLLOWING: "checkmark-verify-filled",
  DEALS: "tag-filled",
  CATEGORIES: "navigation-categories-filled",
  SAVED: "favorites-filled",
  NOTIFICATIONS: "bell-filled",
};

export const SERVER_FONT_VARIANT_MAP: { readonly [Font in FontVariant]: TextVariant } = {
  BRAND_TEXT_SMALL: "brandTextSmall",
  BODY_SMALL: "bodySmall",
  BRAND_TEXT_LARGE: "brandTextLarge",
  CAPTION: "caption",
  CAPTION_MEDIUM: "captionMedium",
};

export const SERVER_TEXT_VARIANT_MAP: { readonly [Variant in ServerTextVariant]: TextVariant } = {
  BADGE: "badge",
  BODY_LARGE: "bodyLarge",
  BODY_SMALL: "bodySmall",
  BODY_TITLE_LARGE: "bodyTitleLarge",
  BODY_TITLE_SMALL: "bodyTitleSmall",
  BUTTON_LARGE: "buttonLarge",
  BUTTON_MEDIUM: "buttonMedium",
  BUTTON_SMALL: "buttonSmall",
  CAPTION: "caption",
  CAPTION_BOLD: "captionBold",
  HEADER_BOLD: "headerBold",
  HEADER_NORMAL: "headerNormal",
  HERO_NORMAL: "heroNormal",
  HERO_SMALL: "heroSmall",
  HERO_BOLD: "heroBold",
  SECTION_TITLE: "sectionTitle",
  SUBTITLE: "subtitle",
};

export const SERVER_LOGO_SIZE_MAP: { readonly [Size in LogoSize]: AvatarSize } = {
  XXS: "xxs",
  XS: "xs",
  S: "s",
  M: "m",
  L: "l",
  XL: "xl",
  XXL: "xxl",
};

export const SERVER_LOGO_BORDER_RADIUS_MAP: { readonly [Radius in BorderRadius]: RadiusToken } = {
  CIRCULAR: "radius-max",
  ROUNDED_SQUARE: "radius-12",
};
