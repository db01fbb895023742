import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS, TOVO } from "@app/minis-platform/partners";

const common = {
  allowed_methods: ["POST", "GET"],
  appended_headers: ["Authorization: Key {{ secrets.fal_ai_key }}", "Content-Type: application/json"],
};

export const manifest: MiniManifest = {
  name: "Wardly",
  handle: "wardly",
  description: "Track your outfits every day",
  features: ["FULL_BLEED_VIEWER", "STANDALONE"],
  permissions: ["CAMERA", "GALLERY"],
  trusted_domains: hostsOf(
    PARTNERS.fal,
    PARTNERS.falFiles,
    PARTNERS.falNewerFiles,
    PARTNERS.uploads,
    TOVO.server,
    TOVO.web,
  ),
  proxies: [
    {
      ...common,
      target_url_pattern: `${PARTNERS.fal}/fal-ai/birefnet/v2`,
      user_rate_limit_requests: 5,
      user_rate_limit_interval: 300,
    },
    {
      ...common,
      target_url_pattern: `${PARTNERS.fal}/fal-ai/birefnet/requests*`,
      user_rate_limit_requests: 50,
      user_rate_limit_interval: 60,
    },
  ],
  privacy_policy_url: TOVO.privacyPolicy,
  terms_url: TOVO.termsOfService,
};
