import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { DEFAULT_ITEMS_PER_ROW } from "./gridRows";

export interface Columns {
  /** Default 2. */
  itemsPerRow?: number;
  /** Default: half as many. */
  itemsPerRowAtLargeTextScales?: number;
}

/** Very large text needs wider cells. */
export const useItemsPerRow = ({
  itemsPerRow = DEFAULT_ITEMS_PER_ROW,
  itemsPerRowAtLargeTextScales = Math.ceil(itemsPerRow / 2),
}: Columns) => (useTextScaleSettings().isAccessibleFontScale ? itemsPerRowAtLargeTextScales : itemsPerRow);
