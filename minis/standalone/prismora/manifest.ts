/*
 * Tells the platform what the mini is called, what it may use, which hosts it trusts and which two
 * routes are proxied.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS, TOVO } from "@app/minis-platform/partners";

/**
 * Shared by both proxies. The key is given by its secret's name, not its value.
 */
const appended_headers = ["Authorization: Key {{ secrets.fal_api_key }}", "Content-Type: application/json"];

/**
 * Reads get far more room than posts: 200 per 300 against 20 per 3600.
 */
export const manifest: MiniManifest = {
  name: "Prismora",
  handle: "prismora",
  description: "Find your perfect palette",
  features: ["FULL_BLEED_VIEWER", "STANDALONE"],
  permissions: ["GALLERY", "CAMERA"],
  trusted_domains: hostsOf(TOVO.server, PARTNERS.uploads, PARTNERS.falFiles, PARTNERS.falNewerFiles),
  proxies: [
    {
      target_url_pattern: `${PARTNERS.fal}/fal-ai/birefnet/v2`,
      allowed_methods: ["POST"],
      appended_headers,
      user_rate_limit_requests: 20,
      user_rate_limit_interval: 3600,
    },
    {
      target_url_pattern: `${PARTNERS.fal}/fal-ai/birefnet/requests*`,
      allowed_methods: ["GET"],
      appended_headers,
      user_rate_limit_requests: 200,
      user_rate_limit_interval: 300,
    },
  ],
};
