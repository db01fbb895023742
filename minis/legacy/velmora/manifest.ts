import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Velmora",
  handle: "velmora",
  partner_name: "Velmora",
  features: ["FULL_BLEED_VIEWER"],
  trusted_domains: hostsOf(PARTNERS.velmora),
  corvane_apps: { production: 141, development: [142, 143] },
  entry_points: [
    { type: "PRODUCT_OFFER_CARD", location: "ORDER_CONFIRMATION_PAGE" },
    { type: "PRODUCT_OFFER_CARD", location: "ORDER_MANAGEMENT_PAGE" },
  ],
};
