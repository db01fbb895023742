import type { CanvasItem } from "../board";

/** What keeps a board from being published, in words for the user. */
export const useBoardValidation = (canvasItems: readonly CanvasItem[]) => ({
  error: canvasItems.length ? null : "Add at least one product to your board",
});
