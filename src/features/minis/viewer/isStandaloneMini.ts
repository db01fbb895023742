import type { MiniManifest } from "@app/minis-platform";

/** Written with the legacy SDK, whatever their manifests say. */
const LEGACY_STANDALONE_HANDLES: readonly string[] = ["color-analyst", "collavo", "place", "test-mini"];

/** Whether a mini is written with the current SDK. All others are with the legacy one. */
export const isStandaloneMini = ({ handle, features }: Pick<MiniManifest, "features" | "handle">) =>
  Boolean(features?.includes("STANDALONE")) && !LEGACY_STANDALONE_HANDLES.includes(handle);
