import type { MiniManifest } from "@app/minis-platform";
import { loadLegacyMiniManifest } from "../catalogue";

const manifests = new Map<string, MiniManifest | null>();

export async function fetchManifest(handle: string) {
  if (!manifests.has(handle)) manifests.set(handle, await loadLegacyMiniManifest(handle));
}

/** Of a mini whose blocks were fetched. */
export const fetchedManifest = (handle: string) => manifests.get(handle) ?? undefined;
