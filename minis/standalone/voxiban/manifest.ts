/*
 * Declares the mini to its platform, with the requests that its proxy lets through. Each of the
 * three models gets two rules from `rulesOf`: one to start a job, one to ask about it.
 */
import type { MiniManifest, MiniProxyRule } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

/**
 * Shared by all properties; spreading it with `const` allows a single value.
 */
const text = { type: "string" };

/** A model's jobs take exactly these texts, and its queue tells how far they are. */
function rulesOf(model: string, family: string, properties: Record<string, object>): MiniProxyRule[] {
  // The braces are plain text here, a placeholder for the key and not the key itself.
  const appended_headers = ["Authorization: Key {{ secrets.fal }}", "Content-Type: application/json"];
  return [
    {
      target_url_pattern: `${PARTNERS.fal}/${model}`,
      allowed_methods: ["POST"],
      appended_headers,
      user_rate_limit_requests: 50,
      user_rate_limit_interval: 60,
      body_json_schema: {
        type: "object",
        properties,
        required: Object.keys(properties),
        additionalProperties: false,
      },
    },
    {
      target_url_pattern: `${PARTNERS.fal}/${family}/requests*`,
      allowed_methods: ["GET"],
      appended_headers,
      user_rate_limit_requests: 200,
      user_rate_limit_interval: 300,
    },
  ];
}

/**
 * The speech model shows why `family` is separate: jobs start at its full path, but are followed
 * under `fal-ai/playai/requests`.
 */
export const manifest: MiniManifest = {
  name: "Voxiban",
  handle: "voxiban",
  description: "Learn about products you like",
  features: ["FULL_BLEED_VIEWER", "STANDALONE"],
  trusted_domains: hostsOf(PARTNERS.falFiles),
  proxies: [
    ...rulesOf("fal-ai/any-llm", "fal-ai/any-llm", {
      prompt: text,
      model: { ...text, const: "openai/gpt-4o-mini" },
    }),
    ...rulesOf("fal-ai/playai/tts/v3", "fal-ai/playai", { input: text, voice: text }),
    ...rulesOf("fal-ai/bria/background/remove", "fal-ai/bria", { image_url: text }),
  ],
};
