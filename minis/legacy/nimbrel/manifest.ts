import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Shoppable Videos",
  handle: "nimbrel",
  description: "See products in action with shoppable videos",
  entry_points: [
    { type: "VIDEO_COLLECTION_V2", location: "HOME_FEED" },
    { type: "VIDEO_COLLECTION", location: "PRODUCT_PAGE" },
    { type: "VIDEO_COLLECTION", location: "STORE_PAGE" },
  ],
  corvane_apps: { production: 4620289, development: [4620291] },
  trusted_domains: hostsOf(PARTNERS.nimbrel),
  features: ["FULL_BLEED_VIEWER"],
};
