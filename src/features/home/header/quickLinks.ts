import type { IconName } from "@/shared/components/icons/types";

/** The shortcuts that the server can put above the home feed. */
export const QUICK_LINK_IDS = {
  ACCOUNT_SETTINGS: "account_settings",
  NOTIFICATIONS: "notifications",
  OFFERS: "offers",
  CATEGORIES: "categories",
  FOLLOWING: "following",
  SAVED: "saved",
} as const;

export interface QuickLink {
  id: string;
  label?: string | null;
  url?: string | null;
}

/** The icon of a shortcut; one that the app doesn't know has none. */
export const quickLinkIcons = new Map<string, IconName>([
  [QUICK_LINK_IDS.NOTIFICATIONS, "bell"],
  [QUICK_LINK_IDS.OFFERS, "tag-filled"],
  [QUICK_LINK_IDS.CATEGORIES, "navigation-categories"],
  [QUICK_LINK_IDS.FOLLOWING, "checkmark-verify-filled"],
  [QUICK_LINK_IDS.SAVED, "favorites"],
]);
