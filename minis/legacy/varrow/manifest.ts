/*
 * Declares the mini to the platform: video collections on product and store pages open it, and the
 * viewer picks the owner for its request by that location. The trusted hosts come from the same
 * partner entry that the request goes to.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Varrow Shoppable Video & UGC",
  description:
    "Show what your products can do in short videos by your brand. Let shoppers find answers with people who own them, and in their reviews.",
  partner_name: "Varrow",
  contact_email: "support@varrow.example",
  corvane_apps: { production: 1507819521 },
  features: ["FULL_BLEED_VIEWER"],
  entry_points: [
    { type: "VIDEO_COLLECTION_V2", location: "PRODUCT_PAGE" },
    { type: "VIDEO_COLLECTION_V2", location: "STORE_PAGE" },
  ],
  trusted_domains: hostsOf(PARTNERS.varrow),
  handle: "varrow",
};
