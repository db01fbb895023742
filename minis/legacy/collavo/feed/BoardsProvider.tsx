/*
 * Keeps the boards in one table by id, while the feed and the user's own list hold only ids and
 * look their boards up in it. A change made on one screen thus shows on the others. Answers from
 * the backend enter through keep, which drops those older than the user's last change to the
 * board. Actions alter the table first, then ask the backend, and undo the alteration if that
 * fails. Boards and actions travel in separate contexts.
 */
import { useTovoActions } from "@app/minis-legacy-sdk";
import { retry } from "es-toolkit/function/retry";
import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { canBeShown } from "../backend/records";
import { type BoardService, useBoardService } from "../backend/useBoardService";
import { useDeleteBoard } from "../backend/useDeleteBoard";
import { useFetchUserBoards } from "../backend/useFetchUserBoards";
import type { BoardDetails, BoardSummary, Draft } from "../board";
import { canvasOf } from "../canvas/records";
import { useBoardPages } from "./useBoardPages";

export interface KnownBoard extends BoardSummary {
  /** What lies on it, as far as it was needed: the backend may not have drawn its picture yet. */
  canvas?: Draft["canvas"];
  /**
   * A mark instead of a removal, so that a failed deletion can be taken back with the record and
   * its place in the lists intact.
   */
  isDeleted?: boolean;
}

interface BoardList {
  /** Null before the first answer. */
  boards: KnownBoard[] | null;
  /**
   * "first" drives the pull-to-refresh spinner, "more" the one at the foot of the list. Null when
   * nothing is being fetched.
   */
  task: "first" | "more" | null;
  hasFailed: boolean;
  refresh: () => Promise<void>;
  loadMore: () => void;
  /** After a failure. */
  retry: () => void;
}

interface Boards {
  feed: BoardList;
  /** The user's. */
  own: BoardList;
  /**
   * Undefined for a deleted board as well as for an unknown one.
   */
  boardById: (boardId: number) => KnownBoard | undefined;
}

/** Those that change a board show it at once. If the backend doesn't do it, they take it back and tell the user. */
interface BoardActions {
  /** Also brings what the lists know of it up to date. */
  loadBoard: (boardId: number) => Promise<BoardDetails>;
  /** Shows in the lists what the user has just published or changed. */
  showPublished: (board: Omit<KnownBoard, "likes_count" | "liked_by_user">) => void;
  /**
   * Like the two below, resolves to false on failure instead of rejecting; the toast has been
   * shown by then.
   */
  setLiked: (boardId: number, liked: boolean) => Promise<boolean>;
  setPrivate: (boardId: number, isPrivate: boolean) => Promise<boolean>;
  deleteBoard: (boardId: number) => Promise<boolean>;
}

type Change = (board: KnownBoard) => KnownBoard;

/**
 * The boards value is new on each render of the provider, the actions only when their dependencies
 * change. Components that merely act, such as a card, needn't render again for each changed
 * record.
 */
const BoardsContext = createContext<Boards | null>(null);
const BoardActionsContext = createContext<BoardActions | null>(null);

const OWN_PER_PAGE = 20;
/** After 1, 3, 9 and 27 seconds. */
const RETRIES = { retries: 4, delay: (attempt: number) => 1000 * 3 ** attempt };

/** Has one record of each board, for all screens. */
export function BoardsProvider({ children }: PropsWithChildren) {
  const service = useBoardService();
  const fetchUserBoards = useFetchUserBoards();
  const deleteOnBackend = useDeleteBoard();
  const { showErrorToast } = useTovoActions();

  const [records, setRecords] = useState<Record<number, KnownBoard>>({});
  /** When the user last changed a board: what was asked for earlier doesn't know it yet. Infinite until it is done. */
  const changedAt = useRef(new Map<number, number>());
  // Takes boards from the backend into the table. askedAt must be the time before the request went
  // out, on the clock of performance.now().
  const keep = useCallback((boards: KnownBoard[], askedAt: number) => {
    // If the user changed a board at 500, an answer asked for at 400 is dropped and one asked for
    // at 600 is taken. During a change the time is infinite, so no answer gets through. A board
    // never changed counts as 0 and passes.
    const current = boards.filter(({ board_id }) => (changedAt.current.get(board_id) ?? 0) <= askedAt);
    // The earlier canvas is put in first, so an answer without one doesn't wipe it out; one that
    // brings its own replaces it.
    setRecords((before) => ({
      ...before,
      ...Object.fromEntries(
        current.map((board) => [board.board_id, { canvas: before[board.board_id]?.canvas, ...board }]),
      ),
    }));
  }, []);

  // Stays undefined until fetchUserBoards is there. The memo keeps the function's identity, so the
  // paging hook doesn't get a new one on each render.
  const fetchOwn = useMemo(
    () =>
      fetchUserBoards &&
      ((after_cursor?: string) => fetchUserBoards({ per_page: OWN_PER_PAGE, after_cursor })),
    [fetchUserBoards],
  );
  const onRefreshFailed = useCallback(
    () => void showErrorToast({ message: "The boards didn’t load. Please try again." }),
    [showErrorToast],
  );
  const feed = useBoardPages({ fetchPage: service?.fetchFeed, keep, onRefreshFailed });
  const own = useBoardPages({ fetchPage: fetchOwn, keep, onRefreshFailed });

  const { add: addToFeed } = feed;
  const { add: addToOwn } = own;
  const actions = useMemo((): BoardActions => {
    // The shared course of a like, a change of privacy and a deletion. back must undo exactly what
    // now did, since it is applied to the record as it stands then, not to a saved copy; other
    // fields that changed meanwhile survive.
    async function change(
      boardId: number,
      request: (service: BoardService) => Promise<unknown>,
      { now, back, message }: { now: Change; back: Change; message: string },
    ) {
      const update = (make: Change) =>
        setRecords((before) => {
          // A board missing from the table is left out, but the request is still sent.
          const board = before[boardId];
          return board ? { ...before, [boardId]: make(board) } : before;
        });
      // Must come before the request, so that a list answer arriving in between can't bring the
      // old state back.
      changedAt.current.set(boardId, Number.POSITIVE_INFINITY);
      update(now);
      try {
        // Thrown inside the try, so a missing service is undone and reported like a failed
        // request.
        if (!service) throw new Error("The user’s keys aren’t there yet");
        await request(service);
        return true;
      } catch {
        update(back);
        void showErrorToast({ message });
        return false;
      } finally {
        // Set after success and failure alike. Answers asked for during the request stay shut out,
        // later ones are accepted again.
        changedAt.current.set(boardId, performance.now());
      }
    }

    async function loadBoard(boardId: number) {
      if (!service) throw new Error("The user’s keys aren’t there yet");
      const askedAt = performance.now();
      const { data } = await service.getBoardDetails(boardId);
      const { canvas, is_own, ...summary } = data;
      // Checked before keep, so an unusable answer never reaches the table. The caller gets the
      // rejection.
      if (!canBeShown(summary)) throw new Error("The backend’s answer is no board");
      // The canvas is kept only when there is no picture to show instead.
      keep([summary.image_url ? summary : { ...summary, canvas: canvasOf(canvas) }], askedAt);
      return data;
    }

    return {
      loadBoard,
      showPublished(board) {
        const { board_id: boardId } = board;
        // Shuts out list answers that were asked for before publishing and would bring the earlier
        // state.
        changedAt.current.set(boardId, performance.now());
        setRecords((before) => {
          // The published board comes without likes: an edited one keeps those it had, a new one
          // starts at 0.
          const { likes_count = 0, liked_by_user = false } = before[boardId] ?? {};
          return { ...before, [boardId]: { likes_count, liked_by_user, ...board } };
        });
        // A private board may be added too, because the feed leaves private ones out when it is
        // put together.
        addToFeed(boardId);
        addToOwn(boardId);
        // For its picture. If that never comes, the board is drawn all the same.
        retry(() => loadBoard(boardId), RETRIES).catch(() => {});
      },
      setLiked: (boardId, liked) =>
        change(boardId, (backend) => backend.setLiked(boardId, liked), {
          now: withLike(liked),
          back: withLike(!liked),
          message: "Your like wasn’t saved. Please try again.",
        }),
      async setPrivate(boardId, isPrivate) {
        const isDone = await change(boardId, (backend) => backend.setPrivate(boardId, isPrivate), {
          now: (board) => ({ ...board, private: isPrivate }),
          back: (board) => ({ ...board, private: !isPrivate }),
          message: isPrivate
            ? "Your board is still public. Please try again."
            : "Your board is still private. Please try again.",
        });
        // Going public needs this, as the board may be missing from the feed's ids. Going private
        // needs no counterpart: the filter hides it.
        if (isDone && !isPrivate) addToFeed(boardId);
        return isDone;
      },
      deleteBoard: (boardId) =>
        change(
          boardId,
          async () => {
            // Without a delete function the answer is undefined, which counts as a failure and
            // brings the board back.
            const answer = await deleteOnBackend?.(boardId);
            if (!answer?.success) throw new Error(answer?.error);
          },
          {
            now: (board) => ({ ...board, isDeleted: true }),
            back: (board) => ({ ...board, isDeleted: false }),
            message: "Your board wasn’t deleted. Please try again.",
          },
        ),
    };
  }, [service, deleteOnBackend, showErrorToast, keep, addToFeed, addToOwn]);

  const boardById = (boardId: number) => {
    const board = records[boardId];
    return board?.isDeleted ? undefined : board;
  };
  // Keeps the order of the ids and drops those without a record or with a deleted one. Null stays
  // null, so "not answered yet" differs from "empty".
  const known = (ids: number[] | null) =>
    ids?.map(boardById).filter((board): board is KnownBoard => !!board) ?? null;
  const boards: Boards = {
    feed: { ...feed, boards: known(feed.ids)?.filter((board) => !board.private) ?? null },
    own: { ...own, boards: known(own.ids) },
    boardById,
  };
  useNextPageWhenEmpty(boards.feed);
  useNextPageWhenEmpty(boards.own);

  return (
    <BoardActionsContext value={actions}>
      <BoardsContext value={boards}>{children}</BoardsContext>
    </BoardActionsContext>
  );
}

/**
 * A board already in the wanted state is returned as it is, so a like isn't counted twice. With 4
 * likes, liking gives 5 and taking it back gives 4 again; the count never falls below 0.
 */
const withLike =
  (liked: boolean): Change =>
  (board) =>
    board.liked_by_user === liked
      ? board
      : {
          ...board,
          liked_by_user: liked,
          likes_count: Math.max(0, board.likes_count + (liked ? 1 : -1)),
        };

/** The user can delete or hide all boards that have come so far. */
function useNextPageWhenEmpty({ boards, loadMore }: BoardList) {
  // A list that is still null isn't empty, so this doesn't run ahead of the first page.
  const isEmpty = boards?.length === 0;
  useEffect(() => {
    if (isEmpty) loadMore();
  }, [isEmpty, loadMore]);
}

export function useBoards(): Boards {
  const boards = useContext(BoardsContext);
  if (!boards) throw new Error("useBoards must be used within a BoardsProvider");
  return boards;
}

export function useBoardActions(): BoardActions {
  const actions = useContext(BoardActionsContext);
  if (!actions) throw new Error("useBoardActions must be used within a BoardsProvider");
  return actions;
}
