import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Torvick Virtual Try On",
  handle: "torvick",
  corvane_apps: { production: 65752662017, development: [102975176705] },
  trusted_domains: hostsOf(PARTNERS.torvick),
  features: ["FULL_BLEED_VIEWER"],
};
