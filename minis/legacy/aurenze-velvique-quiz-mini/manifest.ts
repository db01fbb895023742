import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS, TOVO } from "@app/minis-platform/partners";

const text = { type: "string" };
const record = (properties: Record<string, object>) => ({ type: "object", properties });

const profile = record({
  type: text,
  attributes: record({
    email: text,
    subscriptions: record({ email: record({ marketing: record({ consent: text }) }) }),
  }),
});

export const manifest: MiniManifest = {
  name: "Velvique Quiz",
  handle: "aurenze-velvique-quiz-mini",
  features: ["FULL_BLEED_VIEWER"],
  entry_points: [{ location: "STORE_PAGE", type: "DEFAULT_CARD" }],
  proxies: [
    {
      target_url_pattern: `${PARTNERS.klaviyo}/api/profile-subscription-bulk-create-jobs`,
      allowed_methods: ["POST"],
      appended_headers: [
        "Authorization: Klaviyo-API-Key {{ secrets.klaviyo_api_key }}",
        "Content-Type: application/json",
        "Accept: application/json",
        "revision: 2025-01-15",
      ],
      user_rate_limit_requests: 10,
      user_rate_limit_interval: 3600,
      body_json_schema: record({
        data: record({
          type: text,
          attributes: record({
            profiles: record({ data: { type: "array", items: profile } }),
            custom_source: text,
          }),
          relationships: record({ list: record({ data: record({ type: text, id: text }) }) }),
        }),
      }),
    },
  ],
  trusted_domains: hostsOf(PARTNERS.klaviyo, TOVO.server),
};
