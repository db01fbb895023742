import {
  type BoardDetails,
  CANVAS_ASPECT_RATIO,
  type CanvasItem,
  type CanvasRecord,
  type Draft,
  ITEM_WIDTH,
  type Transforms,
} from "../board";

/** What the canvas can continue: a draft, or a published board. */
export type SavedBoard = Pick<Draft, "id" | "title" | "canvas_color" | "canvas" | "private"> &
  Partial<Pick<Draft, "created_at">>;

/** What tells drafts apart. */
export type DraftIdentity = Pick<Draft, "id" | "created_at">;

interface Content {
  canvasItems: readonly CanvasItem[];
  transforms: Transforms;
  selectedColor: string;
  boardTitle: string;
}

/** A composition as it is stored and published. */
export const recordOf = (
  { canvasItems, transforms, selectedColor, boardTitle }: Content,
  canvasWidth: number,
): CanvasRecord => ({
  products: canvasItems.map((item) => ({ ...item, transform: transforms[item.id] })),
  canvasColor: selectedColor,
  title: boardTitle || "Untitled",
  width: canvasWidth,
  itemWidth: ITEM_WIDTH,
  aspectRatio: 1 / CANVAS_ASPECT_RATIO,
});

export const productsOf = (items: readonly CanvasItem[]) => items.map(({ id }) => ({ product_gid: id }));

/** The items and, apart from them, where they lie. */
export const canvasOf = ({ products, width }: CanvasRecord): SavedBoard["canvas"] => ({
  items: products,
  transforms: Object.fromEntries(
    products.flatMap(({ id, transform }) => (transform ? [[id, transform]] : [])),
  ),
  width,
});

/** A published board in the form that the canvas opens. */
export const editableBoardOf = ({
  board_id,
  title,
  canvas_color,
  canvas,
  ...board
}: BoardDetails): SavedBoard => ({
  id: board_id,
  title,
  canvas_color,
  private: board.private,
  canvas: canvasOf(canvas),
});
