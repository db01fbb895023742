/*
 * Declares the mini to the platform with no entry points, and separate app ids for development.
 */
import type { MiniManifest } from "@app/minis-platform";

export const manifest: MiniManifest = {
  name: "Velmora Pages",
  handle: "velmora-pages",
  features: ["FULL_BLEED_VIEWER"],
  corvane_apps: { production: 161, development: [162, 163, 164, 165] },
  entry_points: [],
};
