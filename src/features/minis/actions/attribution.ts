import type { MiniAttribution } from "@app/minis-platform";
import { stripRemoteMiniAppPrefix } from "../storageKeys";

/** Goes with a cart's line, and tells the server which mini has brought it there. */
export function createMinisAttributionPayload(
  handle: string | undefined,
  attribution?: MiniAttribution,
  origin?: string,
) {
  if (!handle) return;
  const fields: { key: string; value: string }[] = [];
  if (attribution) {
    fields.push(
      { key: "source_name", value: attribution.sourceName },
      { key: "source_identifier", value: attribution.sourceIdentifier },
      { key: "timestamp", value: new Date().toISOString() },
    );
  }
  if (origin) fields.push({ key: "origin", value: origin });
  return { attributorId: `gid://tovo/Mini/${stripRemoteMiniAppPrefix(handle)}`, fields };
}
