import { useCallback } from "react";
import { SHEET_HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import { SHEET_CARD_PADDING_BOTTOM } from "./sheetMetrics";

const ROW_GAP = Spacing["space-8"];

interface Estimated {
  /** The number of rows. */
  dataLength: number;
  rowHeight: number;
  headerHeight?: number;
  footerHeight?: number;
}

/** For sheets with rows of one height, which set their own height before they are drawn. */
export function useSheetHeight() {
  const { scaledDimension } = useTextScaleSettings();
  const getHeightEstimate = useCallback(
    ({ dataLength, rowHeight, headerHeight = SHEET_HEADER_HEIGHT, footerHeight = 0 }: Estimated) =>
      dataLength * rowHeight +
      (dataLength - 1) * ROW_GAP +
      Math.max(scaledDimension(headerHeight), headerHeight) +
      footerHeight +
      Spacing[SHEET_CARD_PADDING_BOTTOM],
    [scaledDimension],
  );
  return { getHeightEstimate };
}
