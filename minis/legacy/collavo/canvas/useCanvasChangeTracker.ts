import { useMinisDimensions } from "@app/minis-legacy-sdk";
import { useMemo } from "react";
import type { Transform } from "../board";
import { useOutfitContext } from "./OutfitProvider";
import type { SavedBoard } from "./records";
import { fitToCanvas } from "./transforms";

/** Whether what lies on the canvas differs from the board that it was opened with. */
export function useCanvasChangeTracker(savedBoard: SavedBoard | undefined) {
  const { canvasItems, transforms, selectedColor, boardTitle, isPrivate } = useOutfitContext();
  const { width } = useMinisDimensions();
  const canvas = useMemo(() => savedBoard && fitToCanvas(savedBoard.canvas, width), [savedBoard, width]);
  if (!savedBoard || !canvas) return false;
  return (
    selectedColor !== savedBoard.canvas_color ||
    boardTitle !== savedBoard.title ||
    isPrivate !== (savedBoard.private ?? false) ||
    canvasItems.length !== canvas.items.length ||
    canvasItems.some((item, index) => {
      const saved = canvas.items[index];
      return (
        item.id !== saved?.id ||
        item.imageUrl !== saved.imageUrl ||
        (item.selectedMediaIndex ?? 0) !== (saved.selectedMediaIndex ?? 0) ||
        !isSamePlace(transforms[item.id], canvas.transforms[item.id])
      );
    })
  );
}

const parts = ["translateX", "translateY", "scale", "rotation"] as const;

/** Places that were fitted to one width after another differ in their last digits. */
const isSamePlace = (a: Transform | undefined, b: Transform | undefined) =>
  !!a && !!b && parts.every((part) => Math.abs(a[part] - b[part]) < 1e-6);
