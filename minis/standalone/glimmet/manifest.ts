import type { MiniManifest, MiniProxyRule } from "@app/minis-platform";
import { hostsOf, PARTNERS, TOVO } from "@app/minis-platform/partners";

const text = { type: "string" };

/** A model takes exactly these texts, and its queue tells how far the job is. */
function rulesOf(model: string, family: string, properties: Record<string, object>): MiniProxyRule[] {
  const common = {
    allowed_methods: ["POST", "GET"],
    appended_headers: ["Authorization: Key {{ secrets.fal }}", "Content-Type: application/json"],
    user_rate_limit_interval: 60,
  };
  return [
    {
      ...common,
      target_url_pattern: `${PARTNERS.fal}/${model}`,
      user_rate_limit_requests: 3,
      body_json_schema: {
        type: "object",
        properties,
        required: Object.keys(properties),
        additionalProperties: false,
      },
    },
    {
      ...common,
      target_url_pattern: `${PARTNERS.fal}/${family}/requests/*`,
      user_rate_limit_requests: 45,
    },
  ];
}

export const manifest: MiniManifest = {
  name: "Glimmet",
  handle: "glimmet",
  description: "Discover skincare tips",
  features: ["FULL_BLEED_VIEWER", "STANDALONE"],
  permissions: ["CAMERA", "GALLERY"],
  trusted_domains: hostsOf(TOVO.server, PARTNERS.fal, PARTNERS.falFiles),
  proxies: [
    ...rulesOf("fal-ai/birefnet/v2", "fal-ai/birefnet", {
      image_url: text,
      model: { ...text, const: "Portrait" },
      output_format: { ...text, const: "webp" },
      operating_resolution: { ...text, const: "1024x1024" },
    }),
    ...rulesOf("fal-ai/any-llm/vision", "fal-ai/any-llm", {
      model: { ...text, const: "google/gemini-2.0-flash-001" },
      system_prompt: text,
      prompt: { ...text, const: "Analyze the image and provide your insights." },
      image_url: text,
    }),
  ],
};
