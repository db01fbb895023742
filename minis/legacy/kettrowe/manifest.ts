import type { MiniManifest } from "@app/minis-platform";
import { TOVO } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "FAQ Mini",
  handle: "kettrowe",
  description: "Get answers to your frequently asked questions before making a purchase.",
  partner_name: "Kettrowe",
  icon_url: `${TOVO.server}/cdn/mini-kettrowe`,
  corvane_apps: { production: 3488405, development: [] },
  contact_email: "support@kettrowe.example",
  entry_points: [
    { type: "LINK", location: "STORE_PAGE_CONTEXT_MENU" },
    { type: "LINK", location: "PRODUCT_PAGE_CONTEXT_MENU" },
  ],
};
