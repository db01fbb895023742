/*
 * Describes the mini to the platform: its name and handle, the domains listed for its partner, and
 * the product and store pages as its entry points.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Shoppable Instagram",
  handle: "marrowby",
  contact_email: "support@marrowby.example",
  trusted_domains: hostsOf(PARTNERS.marrowby),
  corvane_apps: { production: 352999, development: [] },
  entry_points: [
    { type: "IMAGE_COLLECTION_V2", location: "PRODUCT_PAGE" },
    { type: "IMAGE_COLLECTION_V2", location: "STORE_PAGE" },
  ],
};
