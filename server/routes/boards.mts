// The backend of the mini that makes boards.
import type { CanvasRecord, Draft, PublishBody } from "../../minis/legacy/collavo/board.ts";
import { drawBoard } from "../boardPictures.mts";
import { type Board, boards, detailsOf, draftsOf, isOwn, newBoardId, summaryOf } from "../boards.mts";
import type { Call, Routes } from "../routes.mts";
import { sessionOf, type User } from "../sessions.mts";
import { runState } from "../state.mts";

const routes: Routes = {
  "GET /minis/vistrel/feed": asUser((user, call) =>
    pageOf(
      boards().filter((board) => !board.isPrivate),
      user,
      call,
    ),
  ),
  "GET /minis/vistrel/user_boards": asUser((user, call) =>
    pageOf(
      boards().filter((board) => isOwn(board, user)),
      user,
      call,
    ),
  ),

  "GET /minis/vistrel/board": asUser((user, { url }) => {
    const key = url.searchParams.get("key");
    const board = key ? findByKey(user, key) : find(url.searchParams.get("board_id"));
    return board ? succeed(detailsOf(board, user, url.origin)) : refuse(404, GONE);
  }),
  "POST /minis/vistrel/board": asUser(async (user, { request }) => {
    const { board: wish, key } = await request.json();
    const known = findByKey(user, key);
    const content = readBoard(wish);
    if (!content) return refuse(422, "That is no board.");
    if (known) return change(known, content);
    const board: Board = {
      ...content,
      id: newBoardId(),
      ownerId: user.id,
      key,
      otherLikes: 0,
      likedBy: new Set(),
      version: 1,
    };
    boards().unshift(board);
    return succeed({ board_id: board.id });
  }),
  "PUT /minis/vistrel/board": asUser(async (user, { request }) => {
    const { board: wish, board_id } = await request.json();
    const content = readBoard(wish);
    if (!content) return refuse(422, "That is no board.");
    return ofOwner(user, board_id, (board) => change(board, content));
  }),
  "DELETE /minis/vistrel/delete_board": asUser((user, { url }) => {
    const id = url.searchParams.get("board_id");
    // Whoever got no answer asks again.
    if (!find(id)) return succeed(null);
    return ofOwner(user, id, (board) => {
      boards().splice(boards().indexOf(board), 1);
      return succeed(null);
    });
  }),
  "PUT /minis/vistrel/privacy": asUser(async (user, { request }) => {
    const { board_id, private: isPrivate } = await request.json();
    return ofOwner(user, board_id, (board) => {
      board.isPrivate = Boolean(isPrivate);
      return succeed(null);
    });
  }),
  "PUT /minis/vistrel/like": asUser(async (user, { request }) => {
    const { board_id, liked } = await request.json();
    const board = find(board_id);
    if (!board) return refuse(404, GONE);
    if (liked) board.likedBy.add(user.id);
    else board.likedBy.delete(user.id);
    return succeed(null);
  }),

  "GET /minis/vistrel/drafts": asUser((user) => succeed({ drafts: draftsOf(user) })),
  "PUT /minis/vistrel/drafts": asUser(async (user, { request }) => {
    const draft: Draft | undefined = (await request.json()).draft;
    if (!draft?.created_at || !Array.isArray(draft.canvas?.items)) return refuse(422, "That is no draft.");
    const drafts = draftsOf(user);
    const position = drafts.findIndex(({ id }) => id === draft.id);
    if (position < 0) drafts.unshift(draft);
    else drafts[position] = draft;
    return succeed(null);
  }),
  "DELETE /minis/vistrel/drafts": asUser((user, { url }) => {
    const drafts = draftsOf(user);
    const position = drafts.findIndex(({ created_at }) => created_at === url.searchParams.get("created_at"));
    if (position >= 0) drafts.splice(position, 1);
    return succeed(null);
  }),

  /** Cuts a product out of its picture. */
  "POST /minis/vistrel/product_media_images": asUser(async (_user, { request }) => {
    const { product_gid, media_gid, source_cdn_url } = await request.json();
    if (!URL.canParse(source_cdn_url)) {
      return Response.json({ message: "There is no such picture." }, { status: 422 });
    }
    const times = asked().get(media_gid) ?? 0;
    asked().set(media_gid, times + 1);
    if (times < WAITS || product_gid === NEVER_DONE) return Response.json({ status: "processing" });
    const { origin, pathname } = new URL(source_cdn_url);
    return Response.json({ status: "ready", no_bg_image_cdn_url: `${origin}${pathname}?format=png` });
  }),

  "GET /minis/vistrel/pictures/*": ({ rest }) => {
    const board = find(rest);
    if (!board) return new Response("No such board", { status: 404 });
    const headers = { "content-type": "image/svg+xml", "cache-control": "max-age=3600" };
    return new Response(drawBoard(board), { headers });
  },
};
export default routes;

const GONE = "This board is gone.";

const WAITS = 2;
/** How often was asked for a picture without its background. */
const asked = runState("cutOuts", () => new Map<string, number>());
/** Its background stays for ever. */
const NEVER_DONE = "gid://corvane/Product/100106";

const succeed = (data: unknown) => Response.json({ success: true, message: null, data, details: null });
const refuse = (status: number, error: string) =>
  Response.json({ success: false, error, message: null, data: null, details: null }, { status });

function asUser(answer: (user: User, call: Call) => Response | Promise<Response>) {
  return (call: Call) => {
    const session = call.switches.expireAccessTokens ? undefined : sessionOf(call.request);
    return session ? answer(session.user, call) : refuse(401, "The access token is missing or expired.");
  };
}

const find = (id: unknown) => boards().find((board) => String(board.id) === String(id));

const findByKey = (user: User, key: unknown) =>
  boards().find((board) => isOwn(board, user) && key && board.key === key);

function ofOwner(user: User, id: unknown, answer: (board: Board) => Response) {
  const board = find(id);
  if (!board) return refuse(404, GONE);
  return isOwn(board, user) ? answer(board) : refuse(403, "This board is somebody else’s.");
}

/** Pages go on after a board, whatever was published since. */
function pageOf(all: Board[], user: User, { url }: Call) {
  const after = url.searchParams.get("after_cursor");
  const start = after ? all.findIndex(({ id }) => String(id) === after) + 1 : 0;
  const end = start + (Number(url.searchParams.get("per_page")) || 5);
  const shown = all.slice(start, end);
  return succeed({
    boards: shown.map((board) => summaryOf(board, user, url.origin)),
    page_info: {
      start_cursor: after ?? "",
      end_cursor: String(shown.at(-1)?.id ?? ""),
      has_next_page: end < all.length,
    },
    contest_img_url: null,
  });
}

type Content = Pick<Board, "title" | "color" | "canvas" | "isPrivate">;

function readBoard(wish: Partial<PublishBody> | undefined): Content | undefined {
  const { title, canvas_color: color, canvas: text, private: isPrivate } = wish ?? {};
  if (!title?.trim() || !color || !/^#[0-9a-f]{6}$/i.test(color) || !text) return undefined;
  try {
    const canvas: CanvasRecord = JSON.parse(text);
    const isWhole = canvas.products.length > 0 && canvas.width > 0 && canvas.itemWidth > 0;
    return isWhole ? { title, color, canvas, isPrivate: Boolean(isPrivate) } : undefined;
  } catch {
    return undefined;
  }
}

function change(board: Board, content: Content) {
  Object.assign(board, content);
  board.version += 1;
  return succeed({ board_id: board.id });
}
