import type { BoardSummary, CanvasItem, Draft, Transforms } from "../board";
import type { KnownBoard } from "../feed/BoardsProvider";

/** A board or a draft in the user's own grid. */
export interface GridItem
  extends Pick<
    BoardSummary,
    "board_id" | "private" | "title" | "image_url" | "likes_count" | "canvas_color" | "liked_by_user"
  > {
  is_draft: boolean;
  /** What lies on a draft. */
  products: readonly Pick<CanvasItem, "id" | "imageUrl">[];
  transforms: Transforms;
  /** What lies on a board whose picture may not be there yet. */
  canvas?: Draft["canvas"];
  /** What the canvas continues. */
  draft?: Draft;
}

export const gridItemOfBoard = (board: KnownBoard): GridItem => ({
  ...board,
  is_draft: false,
  products: [],
  transforms: {},
});

export const gridItemOfDraft = (draft: Draft): GridItem => ({
  board_id: draft.id,
  private: false,
  title: draft.title,
  image_url: null,
  likes_count: 0,
  canvas_color: draft.canvas_color,
  liked_by_user: false,
  is_draft: true,
  products: draft.canvas.items,
  transforms: draft.canvas.transforms,
  draft,
});
