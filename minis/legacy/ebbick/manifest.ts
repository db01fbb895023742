/*
 * Declares the film mini to the platform, with three places where a video collection opens it. Of
 * these, the home feed is the one where useVideos fetches further films.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Shoppable Video",
  handle: "ebbick",
  features: ["FULL_BLEED_VIEWER"],
  entry_points: [
    { type: "VIDEO_COLLECTION_V2", location: "STORE_PAGE" },
    { type: "VIDEO_COLLECTION_V2", location: "PRODUCT_PAGE" },
    { type: "VIDEO_COLLECTION_V2", location: "HOME_FEED" },
  ],
  corvane_apps: { production: 5128817, development: [5128821] },
  contact_email: "support@ebbick.example",
  trusted_domains: hostsOf(PARTNERS.ebbick),
};
