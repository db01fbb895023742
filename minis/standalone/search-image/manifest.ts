import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS, TOVO } from "@app/minis-platform/partners";

const appended_headers = ["Authorization: Key {{ secrets.FAL_API_KEY }}"];

export const manifest: MiniManifest = {
  name: "Image Search",
  handle: "search-image",
  description: "Search and reze your pics",
  features: ["FULL_BLEED_VIEWER", "STANDALONE"],
  permissions: ["GALLERY", "CAMERA"],
  trusted_domains: hostsOf(PARTNERS.falFiles),
  proxies: [
    {
      target_url_pattern: `${PARTNERS.fal}/fal-ai/sa2va/8b/image`,
      allowed_methods: ["POST"],
      appended_headers,
      user_rate_limit_requests: 3,
      user_rate_limit_interval: 10,
    },
    {
      target_url_pattern: `${PARTNERS.fal}/fal-ai/sa2va/requests*`,
      allowed_methods: ["GET"],
      appended_headers,
      user_rate_limit_requests: 69,
      user_rate_limit_interval: 70,
    },
  ],
  privacy_policy_url: TOVO.privacyPolicy,
  terms_url: TOVO.termsOfService,
};
