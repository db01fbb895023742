import type { MiniManifest } from "@app/minis-platform";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

export type MiniAppFeature = NonNullable<MiniManifest["features"]>[number];

/** Whether the open mini's manifest has the feature. */
export const useMinisFeature = (feature: MiniAppFeature) =>
  useMiniAppContext(true).manifest.features?.includes(feature) ?? false;
