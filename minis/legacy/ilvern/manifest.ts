/*
 * Declares the mini to the platform: it opens from a link on a product page, and its domains are
 * derived from the partner's entry in `PARTNERS`.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Size and fit",
  handle: "ilvern",
  description: "This size chart has been created using the Ilvern Size Charts and Size Guide Corvane app",
  corvane_apps: { production: 211, development: [211] },
  entry_points: [{ type: "LINK", location: "PRODUCT_PAGE" }],
  trusted_domains: hostsOf(PARTNERS.ilvern),
  features: ["FULL_BLEED_VIEWER"],
};
