// What minis say of themselves, as this server enforces it.
import { readdirSync } from "node:fs";
import type { MiniManifest } from "@app/minis-platform";
import { PARTNERS } from "@app/minis-platform/partners";

const minis = `${import.meta.dirname}/../../minis`;

/** Of what runs on a `MiniStage` without being a mini. */
const sample: MiniManifest = {
  handle: "sample",
  proxies: [
    {
      target_url_pattern: `${PARTNERS.fal}/fal-ai/birefnet/*`,
      allowed_methods: ["GET", "POST"],
      appended_headers: ["Authorization: Key {{ secrets.fal }}"],
      user_rate_limit_requests: 100,
      user_rate_limit_interval: 60,
    },
  ],
};

/** What the mini of this handle says of itself. Each exports it as `manifest`. */
export async function manifestOf(handle: string): Promise<MiniManifest | undefined> {
  if (handle === sample.handle) return sample;
  for (const kind of ["standalone", "legacy"]) {
    const folder = `${minis}/${kind}`;
    if (!foldersIn(folder).includes(handle)) continue;
    return (await import(`${folder}/${handle}/manifest.ts`)).manifest;
  }
}

function foldersIn(path: string) {
  try {
    return readdirSync(path);
  } catch {
    return [];
  }
}
