import { MiniStage, type MiniStageProps } from "@app/minis-sdk/stage";
import type { ReactNode } from "react";
import { ChoiceViews } from "./ChoiceViews";
import { DeviceViews } from "./DeviceViews";
import { GalleryStage } from "./GalleryStage";
import { KitViews } from "./KitViews";
import { SheetViews } from "./SheetViews";

/** What minis are written with. A new family of views adds its section. */
const MinisGallery = ({ above }: { above: ReactNode }) => (
  <GalleryStage above={above} Stage={StageWithDevices}>
    <KitViews />
    <ChoiceViews />
    <SheetViews />
    <DeviceViews />
  </GalleryStage>
);

const StageWithDevices = (props: Pick<MiniStageProps, "session" | "theme" | "children">) => (
  <MiniStage {...props} miniName="Sample" permissions={["CAMERA", "GALLERY"]} />
);

export default MinisGallery;
