import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Sarnet FREE Returns & Exchanges",
  handle: "sarnet",
  features: ["FULL_BLEED_VIEWER"],
  trusted_domains: hostsOf(PARTNERS.sarnet),
  corvane_apps: { production: 111, development: [112, 113] },
};
