import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS, TOVO } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Shoppable Videos",
  handle: "wendrix",
  icon_url: `${TOVO.server}/cdn/mini-wendrix`,
  corvane_apps: { production: 1644298241 },
  partner_name: "Wendrix",
  contact_email: "support@wendrix.example",
  trusted_domains: hostsOf(PARTNERS.wendrix),
  entry_points: [{ type: "VIDEO_COLLECTION", location: "STORE_PAGE" }],
};
