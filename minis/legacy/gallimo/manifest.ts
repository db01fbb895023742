/*
 * Declares the post feed to the platform; its trusted hosts come from the PARTNERS entry that the
 * requests also use.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Gallimo - Instagram Feed",
  handle: "gallimo",
  trusted_domains: hostsOf(PARTNERS.gallimo),
  features: [],
  corvane_apps: { production: 1414828, development: [] },
};
