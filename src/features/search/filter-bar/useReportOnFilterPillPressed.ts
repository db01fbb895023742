import { useCallback } from "react";
import { InteractionType } from "@/analytics/vocabulary";
import { useReportInteraction } from "../filter-sheet/useReportInteraction";

const FILTER_PILL_INTERACTION_TYPE: { [key: string]: InteractionType | undefined } = {
  network: InteractionType.ToggleFavoriteShops,
  inStock: InteractionType.ToggleInStock,
  tovoCashOffer: InteractionType.ToggleTovoCashOffers,
  onSale: InteractionType.ToggleOnSale,
  deepSearch: InteractionType.ToggleDeepSearch,
};

/** Gives what reports a switch of the filter bar. Other filters are reported by the sheet that they open. */
export function useReportOnFilterPillPressed() {
  const { report } = useReportInteraction();
  return useCallback(
    ({ key }: { key: string }) => {
      const interactionType = FILTER_PILL_INTERACTION_TYPE[key];
      if (interactionType) report(interactionType);
    },
    [report],
  );
}
