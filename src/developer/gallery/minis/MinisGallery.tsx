import { MiniStage, type MiniStageProps } from "@app/minis-sdk/stage";
import type { ReactNode } from "react";
import { ChoiceViews } from "./ChoiceViews";
import { DeviceViews } from "./DeviceViews";
import { GalleryStage } from "./GalleryStage";
import { KitViews } from "./KitViews";
import { ProductViews } from "./ProductViews";
import { SheetViews } from "./SheetViews";

const Stage = (props: MiniStageProps) => (
  <MiniStage {...props} miniName="Sample" permissions={["CAMERA", "GALLERY"]} />
);

/** What minis are written with. A new family of views adds its section. */
const MinisGallery = ({ above }: { above: ReactNode }) => (
  <GalleryStage above={above} Stage={Stage}>
    <KitViews />
    <ChoiceViews />
    <ProductViews />
    <SheetViews />
    <DeviceViews />
  </GalleryStage>
);

export default MinisGallery;
