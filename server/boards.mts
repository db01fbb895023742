// The boards that users put together in a mini, and the drafts of them.
import { randomInt } from "node:crypto";
import type { BoardDetails, BoardSummary, CanvasRecord, Draft } from "../minis/legacy/collavo/board.ts";
import { sampleBoards } from "./samples/boards.mts";
import { productById } from "./samples/catalogue.mts";
import type { User } from "./sessions.mts";
import { runState, userState } from "./state.mts";

export type Board = {
  id: number;
  /** Nobody's, if it is a sample. */
  ownerId: string | null;
  /** Of the request that made it. */
  key?: string;
  title: string;
  color: string;
  canvas: CanvasRecord;
  isPrivate: boolean;
  /** Of those who aren't users here. */
  otherLikes: number;
  likedBy: Set<string>;
  /** Its picture changes with it, and so does the picture's address. */
  version: number;
  isWithoutPicture?: boolean;
};

/** The newest first. */
export const boards = runState("boards", (): Board[] =>
  sampleBoards.map(({ likes, ...sample }) => ({
    ...sample,
    ownerId: null,
    isPrivate: false,
    otherLikes: likes,
    likedBy: new Set(),
    version: 1,
  })),
);

export const draftsOf = userState("boardDrafts", (): Draft[] => []);

/** Whoever knows the number of a private board may see it, so nobody can count on from another one. */
export const newBoardId = () => randomInt(2 ** 47, 2 ** 48 - 1);

export const isOwn = (board: Board, user: User) => board.ownerId === user.id;

export function summaryOf(board: Board, user: User, origin: string): BoardSummary {
  const { id, version, canvas } = board;
  return {
    board_id: id,
    title: board.title,
    image_url: board.isWithoutPicture ? null : `${origin}/minis/vistrel/pictures/${id}?version=${version}`,
    canvas_color: board.color,
    likes_count: board.otherLikes + board.likedBy.size,
    liked_by_user: board.likedBy.has(user.id),
    private: board.isPrivate,
    board_products: canvas.products.map((item) => {
      const picture = productById(item.id)?.images[0];
      return { product_gid: item.id, image_url: picture ? origin + picture.url : null };
    }),
    board_products_count: canvas.products.length,
  };
}

export function detailsOf(board: Board, user: User, origin: string): BoardDetails {
  const products = board.canvas.products.map((item) => ({
    ...item,
    // Samples name their pictures without an origin.
    imageUrl: item.imageUrl.startsWith("/") ? origin + item.imageUrl : item.imageUrl,
  }));
  return {
    ...summaryOf(board, user, origin),
    canvas: { ...board.canvas, products },
    is_own: isOwn(board, user),
  };
}
