import type { BoardSummary, Draft } from "../board";

// What the backend says of boards and drafts is older or newer than this mini: one that lacks what every view needs is
// left out, and the others stay.

export const canBeShown = (board: Partial<BoardSummary> | null): board is BoardSummary =>
  typeof board?.board_id === "number" &&
  typeof board.likes_count === "number" &&
  Array.isArray(board.board_products);

export const canBeContinued = (draft: Partial<Draft> | null): draft is Draft =>
  Array.isArray(draft?.canvas?.items) && !!draft.canvas.transforms;
