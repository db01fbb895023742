/*
 * Declares the returns mini to the platform, with its trusted hosts taken from the partner's entry
 * in PARTNERS.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Dovetal Tovo Minis",
  handle: "dovetal",
  features: ["FULL_BLEED_VIEWER"],
  trusted_domains: hostsOf(PARTNERS.dovetal),
  corvane_apps: { production: 131, development: [132, 133] },
};
