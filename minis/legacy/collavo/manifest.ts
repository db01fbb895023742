import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS, TOVO } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Collavo",
  handle: "collavo",
  description: "Create, share, and reze boards",
  features: ["FULL_BLEED_VIEWER", "STANDALONE"],
  trusted_domains: hostsOf(PARTNERS.vistrel),
  privacy_policy_url: TOVO.privacyPolicy,
  terms_url: TOVO.termsOfService,
};
