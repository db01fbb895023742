/*
 * Declares the mini to the platform: an image collection on a store's page opens it, and its
 * trusted hosts are derived from the partner's shared entry.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS, TOVO } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "tovo-mini-social",
  handle: "tressik",
  trusted_domains: hostsOf(PARTNERS.kelvane),
  partner_name: "Tressik",
  contact_email: "support@tressik.example",
  icon_url: `${TOVO.server}/cdn/mini-tressik`,
  entry_points: [{ type: "IMAGE_COLLECTION", location: "STORE_PAGE" }],
  corvane_apps: { production: 308803 },
};
