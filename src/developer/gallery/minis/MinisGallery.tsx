import type { ReactNode } from "react";
import { ChoiceViews } from "./ChoiceViews";
import { GalleryStage } from "./GalleryStage";
import { KitViews } from "./KitViews";
import { ProductViews } from "./ProductViews";
import { SheetViews } from "./SheetViews";

/** What minis are written with. A new family of views adds its section. */
const MinisGallery = ({ above }: { above: ReactNode }) => (
  <GalleryStage above={above}>
    <KitViews />
    <ChoiceViews />
    <ProductViews />
    <SheetViews />
  </GalleryStage>
);

export default MinisGallery;
