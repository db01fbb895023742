/*
 * Describes the mini to its host. The domains are derived from the same addresses that the logo
 * and the gift are loaded from, so they change together.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS, TOVO } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "lumverra-mirror-mini",
  handle: "lumverra-mirror-mini",
  features: ["FULL_BLEED_VIEWER", "STANDALONE"],
  permissions: [],
  trusted_domains: hostsOf(TOVO.server, PARTNERS.lumverra),
  privacy_policy_url: TOVO.privacyPolicy,
  terms_url: TOVO.termsOfService,
};
