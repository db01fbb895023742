import { useReportInteraction } from "@app/minis-legacy-sdk";
import { useCallback } from "react";
import { useOutfitContext } from "../canvas/OutfitProvider";

/** What the user does with the products on the canvas. One of them can be in focus, with a bar of its own. */
export function useCanvasControls() {
  const { canvasItems, focusedId, setFocusedProduct } = useOutfitContext();
  const reportInteraction = useReportInteraction();
  // One that has left the board is no more in focus.
  const focusedProduct = canvasItems.find(({ id }) => id === focusedId);

  const handleProductPress = useCallback(
    (productId: string) => {
      reportInteraction({ interactionType: "canvas_item_tapped", interactionValue: productId });
      setFocusedProduct(productId === focusedId ? undefined : productId);
    },
    [focusedId, setFocusedProduct, reportInteraction],
  );
  const handleBackgroundPress = useCallback(() => setFocusedProduct(undefined), [setFocusedProduct]);
  return { focusedProduct, handleProductPress, handleBackgroundPress };
}
