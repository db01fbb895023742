/*
 * Lines up the sections of sample views on one `GalleryStage` and tells it which mini stage to
 * use. That stage is passed as a component, so its session, theme and children come from
 * `GalleryStage`, while the name and permissions are settled here.
 */
import { MiniStage, type MiniStageProps } from "@app/minis-sdk/stage";
import type { ReactNode } from "react";
import { CardViews } from "./CardViews";
import { ChoiceViews } from "./ChoiceViews";
import { DeckViews } from "./DeckViews";
import { DeviceViews } from "./DeviceViews";
import { GalleryStage } from "./GalleryStage";
import { KitViews } from "./KitViews";
import { ProductViews } from "./ProductViews";
import { SheetViews } from "./SheetViews";

/** What minis are written with. A new family of views adds its section. */
const MinisGallery = ({ above }: { above: ReactNode }) => (
  <GalleryStage above={above} Stage={StageWithDevices}>
    <KitViews />
    <ChoiceViews />
    <CardViews />
    <ProductViews />
    <SheetViews />
    <DeviceViews />
    <DeckViews />
  </GalleryStage>
);

/**
 * Name and permissions follow the spread, so no prop can replace them.
 */
const StageWithDevices = (props: Pick<MiniStageProps, "session" | "theme" | "children">) => (
  <MiniStage {...props} miniName="Sample" permissions={["CAMERA", "GALLERY"]} />
);

export default MinisGallery;
