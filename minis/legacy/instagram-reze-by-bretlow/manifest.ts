/*
 * Declares the mini to the platform, with the pages and kinds of collection that it opens from.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

/**
 * The locations must agree with `lists` in `viewer/App.tsx`: a place added here alone would open
 * to an error toast. Both of the partner's addresses are listed as domains, since `useFetch` picks
 * one by environment.
 */
export const manifest: MiniManifest = {
  name: "Instagram, TikTok & UGC",
  description: "Drive Sales: Instagram, TikTok, Video Reze, UGC & Influencers",
  handle: "instagram-reze-by-bretlow",
  trusted_domains: hostsOf(PARTNERS.bretlow, PARTNERS.bretlowTest),
  features: ["FULL_BLEED_VIEWER"],
  corvane_apps: { production: 1370655, development: [62696521729] },
  entry_points: [
    { type: "IMAGE_COLLECTION_V2", location: "PRODUCT_PAGE" },
    { type: "VIDEO_COLLECTION_V2", location: "PRODUCT_PAGE" },
    { type: "IMAGE_COLLECTION_V2", location: "STORE_PAGE" },
    { type: "VIDEO_COLLECTION_V2", location: "STORE_PAGE" },
    { type: "VIDEO_COLLECTION_V2", location: "HOME_FEED" },
  ],
};
