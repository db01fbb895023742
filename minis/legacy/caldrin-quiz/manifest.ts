/*
 * Tells the platform how the quiz is listed: its name and icon, where on a store page it is
 * entered, and which hosts and app numbers belong to it.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS, TOVO } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Tovo Quiz",
  handle: "caldrin-quiz",
  partner_name: "Caldrin",
  contact_email: "support@caldrin.example",
  icon_url: `${TOVO.server}/cdn/mini-caldrin-quiz`,
  description: "Take our quiz for a guided shopping journey and discover the right products for you!",
  entry_points: [{ type: "DEFAULT_CARD", location: "STORE_PAGE" }],
  trusted_domains: hostsOf(PARTNERS.caldrin),
  corvane_apps: { production: 201, development: [202, 203] },
};
