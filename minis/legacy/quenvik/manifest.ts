import type { MiniManifest } from "@app/minis-platform";
import { TOVO } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "quenvik-tovo-mini-extension",
  handle: "quenvik",
  icon_url: `${TOVO.server}/cdn/mini-quenvik`,
  partner_name: "Quenvik",
  contact_email: "support@quenvik.example",
  features: ["FULL_BLEED_VIEWER"],
  corvane_apps: { production: 151, development: [152] },
};
