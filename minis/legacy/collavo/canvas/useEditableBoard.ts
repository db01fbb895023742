import { useCallback, useEffect, useState } from "react";
import { useBoardService } from "../backend/useBoardService";
import { editableBoardOf, type SavedBoard } from "./records";

/** A published board for the canvas. Without an id there is nothing to wait for. */
export function useEditableBoard(boardId: number | undefined) {
  const service = useBoardService();
  const [editableBoard, setEditableBoard] = useState<SavedBoard | null>(null);
  const [loadingBoard, setLoadingBoard] = useState(true);
  const loadBoard = useCallback(() => {
    if (!boardId || !service) return;
    setLoadingBoard(true);
    service
      .getBoardDetails(boardId)
      .then(({ data }) => setEditableBoard(editableBoardOf(data)))
      // Whoever shows the board offers another try.
      .catch(() => {})
      .finally(() => setLoadingBoard(false));
  }, [boardId, service]);
  useEffect(loadBoard, [loadBoard]);
  return { editableBoard, loadingBoard, loadBoard };
}
