import { useMinisDimensions, useTovoActions } from "@app/minis-legacy-sdk";
import { useRef, useState } from "react";
import { useBoardService } from "../backend/useBoardService";
import type { CanvasItem, Draft, Transforms } from "../board";
import { productsOf } from "./records";

interface Wish {
  /** Of the draft that is continued. */
  draftId?: number;
  createdAt?: string;
  title: string;
  canvasColor: string;
  canvasItems: CanvasItem[];
  transforms: Transforms;
  onSuccess?: () => void;
}

/** Keeps boards as drafts, one at a time. The user hears of failures here. */
export function useDraftSaving() {
  const service = useBoardService();
  const { showErrorToast } = useTovoActions();
  const { width } = useMinisDimensions();
  const [isSaving, setSaving] = useState(false);
  const isBusy = useRef(false);
  /** Whoever tries again after a lost answer means the same draft. */
  const identity = useRef<Pick<Draft, "id" | "created_at">>(undefined);

  /** Answers whether the draft was saved. */
  async function saveDraft(wish: Wish) {
    if (isBusy.current) return false;
    if (!service) {
      void showErrorToast({ message: "Cannot save draft at this time." });
      return false;
    }
    isBusy.current = true;
    setSaving(true);
    const { canvasItems, transforms, onSuccess } = wish;
    const now = new Date();
    identity.current ??= { id: now.getTime(), created_at: now.toISOString() };
    try {
      await service.saveDraft({
        id: wish.draftId ?? identity.current.id,
        title: wish.title.trim() || "Untitled",
        canvas_color: wish.canvasColor,
        canvas: { items: canvasItems, transforms, width },
        board_products_attributes: productsOf(canvasItems),
        created_at: wish.createdAt ?? identity.current.created_at,
      });
      onSuccess?.();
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
