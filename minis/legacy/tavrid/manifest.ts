/*
 * Declares the mini to the platform: video collections on store pages, product pages and the home
 * feed, with the domains derived from the partner's entry in PARTNERS rather than listed here.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Tavrid Shoppable Videos",
  description: "Tavrid Shoppable Videos",
  handle: "tavrid",
  entry_points: [
    { type: "VIDEO_COLLECTION_V2", location: "STORE_PAGE" },
    { type: "VIDEO_COLLECTION_V2", location: "PRODUCT_PAGE" },
    { type: "VIDEO_COLLECTION_V2", location: "HOME_FEED" },
  ],
  corvane_apps: { production: 4870017, development: [4817303] },
  trusted_domains: hostsOf(PARTNERS.tavrid),
  features: ["FULL_BLEED_VIEWER"],
};
