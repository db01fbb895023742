import { useMinisDimensions, useTovoActions } from "@app/minis-legacy-sdk";
import { useRef, useState } from "react";
import { useBoardService } from "../backend/useBoardService";
import { useOutfitContext } from "./OutfitProvider";
import { productsOf } from "./records";

/** Keeps what is on the canvas as a draft. The user hears of failures here. */
export function useDraftSaving() {
  const service = useBoardService();
  const { showErrorToast } = useTovoActions();
  const { width } = useMinisDimensions();
  const outfit = useOutfitContext();
  const [isSaving, setSaving] = useState(false);
  const isBusy = useRef(false);

  /** Answers whether the draft was saved; then the canvas is empty. */
  async function saveDraft() {
    if (isBusy.current) return false;
    if (!service) {
      void showErrorToast({ message: "Cannot save draft at this time." });
      return false;
    }
    isBusy.current = true;
    setSaving(true);
    const { canvasItems, transforms, key } = outfit;
    const now = new Date();
    const savedAs = outfit.savedAs ?? { id: now.getTime(), created_at: now.toISOString() };
    outfit.setSavedAs(savedAs);
    try {
      await service.saveDraft({
        ...savedAs,
        title: outfit.boardTitle.trim() || "Untitled",
        canvas_color: outfit.selectedColor,
        canvas: { items: canvasItems, transforms, width, key },
        board_products_attributes: productsOf(canvasItems),
        private: outfit.isPrivate,
      });
      outfit.onBoardPublished();
      return true;
    } catch (error) {
      console.error("Failed to save draft:", error);
      void showErrorToast({ message: "Failed to save draft. Please try again." });
      return false;
    } finally {
      isBusy.current = false;
      setSaving(false);
    }
  }
  return { saveDraft, isSaving };
}
