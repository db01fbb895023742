import type { MiniManifest } from "@app/minis-platform";

export const manifest: MiniManifest = {
  name: "quenvik-tovo-mini-extension",
  handle: "quenvik",
  partner_name: "Quenvik",
  features: ["FULL_BLEED_VIEWER"],
  corvane_apps: { production: 151, development: [152] },
};
