// What boards are made of, on the canvas, on the phone and on the backend. This file imports nothing.

/** The canvas is so many times as high as it is wide, and so is every picture of it. */
export const CANVAS_ASPECT_RATIO = 1.5;
/** Of a whole canvas that is shown smaller. */
export const CANVAS_PREVIEW_SCALE = 0.75;
/** Each item is a square of so many points before its transform. */
export const ITEM_WIDTH = 200;

/** Where an item's square lies: moved from the canvas's upper left corner, then scaled and turned about its centre. */
export interface Transform {
  translateX: number;
  translateY: number;
  scale: number;
  /** In radians, clockwise. */
  rotation: number;
}

/** By the items' ids. */
export type Transforms = Record<string, Transform>;

/** One product on a board. The first of a list lies undermost. */
export interface CanvasItem {
  /** The product's. */
  id: string;
  rezeId: string;
  /** The product's, for screen readers. */
  title?: string;
  /** What is drawn now: without its background, once that is removed. */
  imageUrl: string;
  /** Of the shown picture. Absent until it is known. */
  mediaId?: string;
  /** Where it stands among the product's pictures. Absent for the first. */
  selectedMediaIndex?: number;
  /** What the user wants of the shown picture. Absent reads as true. */
  hasBackground?: boolean;
  /** The picture with its background, while the one without is drawn. */
  originalImageUrl?: string;
  removedBackgroundImageUrl?: string;
  /** Only in stored records. */
  transform?: Transform;
}

/** A composition as it is stored: the working copy of a new board, and the canvas of a published one. */
export interface CanvasRecord {
  products: CanvasItem[];
  canvasColor: string;
  title: string;
  /** Of the canvas on the phone that made it, in points: its transforms are to be read by this. */
  width: number;
  itemWidth: number;
  /** Width by height. */
  aspectRatio: number;
}

interface BoardProductAttributes {
  product_gid: string;
}

/** An unfinished board, kept for its user by the backend. */
export interface Draft {
  /** Milliseconds since 1970, of when it was first saved. */
  id: number;
  title: string;
  canvas_color: string;
  canvas: {
    items: CanvasItem[];
    transforms: Transforms;
    /** As in a `CanvasRecord`. */
    width?: number;
    /** Of the board that it becomes. */
    key?: string;
  };
  private?: boolean;
  board_products_attributes: BoardProductAttributes[];
  /** It is deleted by this. */
  created_at: string;
}

export interface BoardProduct {
  product_gid: string;
  image_url: string | null;
}

/** A published board, as lists have it. */
export interface BoardSummary {
  board_id: number;
  title: string;
  /** Drawn by the backend, some time after the board was published. */
  image_url: string | null;
  canvas_color: string;
  likes_count: number;
  liked_by_user: boolean;
  private: boolean;
  board_products: BoardProduct[];
  board_products_count?: number;
}

export interface BoardPage {
  success: boolean;
  error?: string;
  message: string | null;
  data: {
    boards: BoardSummary[];
    page_info: { start_cursor: string; end_cursor: string; has_next_page: boolean };
    /** Of the contest that is on. */
    contest_img_url: string | null;
  };
  details: unknown;
}

/** A published board with all that is needed to draw or edit it. */
export interface BoardDetails extends BoardSummary {
  canvas: CanvasRecord;
  /** Only its maker edits and deletes it. */
  is_own: boolean;
}

/** What is sent to publish a board, or to change it. */
export interface PublishBody {
  title: string;
  canvas_color: string;
  /** A `CanvasRecord` as JSON. */
  canvas: string;
  private: boolean;
  board_products_attributes: BoardProductAttributes[];
}
