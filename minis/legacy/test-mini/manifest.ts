/*
 * Declares a test mini that has no entry points.
 */
import type { MiniManifest } from "@app/minis-platform";

export const manifest: MiniManifest = {
  name: "Test Mini",
  handle: "test-mini",
  features: ["FULL_BLEED_VIEWER"],
  corvane_apps: { production: 101 },
  entry_points: [],
};
