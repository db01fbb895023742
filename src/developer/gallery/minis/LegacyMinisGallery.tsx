import { MiniStage } from "@app/minis-legacy-sdk/stage";
import type { ReactNode } from "react";
import { GalleryStage } from "./GalleryStage";
import { LegacyDataViews } from "./LegacyDataViews";
import { LegacyKitViews } from "./LegacyKitViews";
import { LegacyLayerViews } from "./LegacyLayerViews";
import { LegacyProductViews } from "./LegacyProductViews";

/** What the legacy SDK has of its own. A new family of views adds its section. */
const LegacyMinisGallery = ({ above }: { above: ReactNode }) => (
  <GalleryStage Stage={MiniStage} above={above}>
    <LegacyKitViews />
    <LegacyProductViews />
    <LegacyLayerViews />
    <LegacyDataViews />
  </GalleryStage>
);

export default LegacyMinisGallery;
