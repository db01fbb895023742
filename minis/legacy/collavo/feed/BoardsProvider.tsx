import { useTovoActions } from "@app/minis-legacy-sdk";
import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useMemo,
  useRef,
  useState,
} from "react";
import { type BoardService, useBoardService } from "../backend/useBoardService";
import { useDeleteBoard } from "../backend/useDeleteBoard";
import { useFetchUserBoards } from "../backend/useFetchUserBoards";
import type { BoardDetails, BoardSummary } from "../board";
import { useBoardPages } from "./useBoardPages";

export interface BoardList {
  /** Null before the first answer. */
  boards: BoardSummary[] | null;
  task: "first" | "more" | null;
  hasFailed: boolean;
  refresh: () => Promise<void>;
  loadMore: () => void;
}

interface Boards {
  feed: BoardList;
  /** The user's. */
  own: BoardList;
  boardById: (boardId: number) => BoardSummary | null | undefined;
}

/** Those that change a board tell whether the backend did it, and the user if it didn't. */
interface BoardActions {
  /** Also brings what the lists know of it up to date. */
  loadBoard: (boardId: number) => Promise<BoardDetails>;
  /** Shows in the lists what the user has just published or changed. */
  showPublished: (boardId: number) => void;
  setLiked: (boardId: number, liked: boolean) => Promise<boolean>;
  setPrivate: (boardId: number, isPrivate: boolean) => Promise<boolean>;
  deleteBoard: (boardId: number) => Promise<boolean>;
}

const BoardsContext = createContext<Boards | null>(null);
const BoardActionsContext = createContext<BoardActions | null>(null);

const OWN_PER_PAGE = 20;

/** Has one record of each board, for all screens. */
export function BoardsProvider({ children }: PropsWithChildren) {
  const service = useBoardService();
  const fetchUserBoards = useFetchUserBoards();
  const deleteOnBackend = useDeleteBoard();
  const { showErrorToast } = useTovoActions();

  /** Null for those that are deleted. */
  const [records, setRecords] = useState<Record<number, BoardSummary | null>>({});
  /** When the user changed a board: what was asked for earlier doesn't know it yet. */
  const changedAt = useRef(new Map<number, number>());
  const keep = useCallback((boards: BoardSummary[], askedAt: number) => {
    const current = boards.filter(({ board_id }) => (changedAt.current.get(board_id) ?? 0) <= askedAt);
    setRecords((before) => ({
      ...before,
      ...Object.fromEntries(current.map((board) => [board.board_id, board])),
    }));
  }, []);

  const fetchOwn = useMemo(
    () =>
      fetchUserBoards &&
      ((after_cursor?: string) => fetchUserBoards({ per_page: OWN_PER_PAGE, after_cursor })),
    [fetchUserBoards],
  );
  const feed = useBoardPages(service?.fetchFeed, keep);
  const own = useBoardPages(fetchOwn, keep);

  const { add: addToFeed } = feed;
  const { add: addToOwn } = own;
  const actions = useMemo((): BoardActions => {
    async function change(
      boardId: number,
      request: (service: BoardService) => Promise<unknown>,
      update: (board: BoardSummary) => BoardSummary | null,
      message: string,
    ) {
      try {
        if (!service) throw new Error("The user’s keys aren’t there yet");
        await request(service);
      } catch {
        void showErrorToast({ message });
        return false;
      }
      changedAt.current.set(boardId, performance.now());
      setRecords((before) => {
        const board = before[boardId];
        return board ? { ...before, [boardId]: update(board) } : before;
      });
      return true;
    }

    async function loadBoard(boardId: number) {
      if (!service) throw new Error("The user’s keys aren’t there yet");
      const askedAt = performance.now();
      const { data } = await service.getBoardDetails(boardId);
      const { canvas, is_own, ...summary } = data;
      keep([summary], askedAt);
      return data;
    }

    return {
      loadBoard,
      showPublished(boardId) {
        loadBoard(boardId).then(
          () => {
            addToFeed(boardId);
            addToOwn(boardId);
          },
          // The lists bring it when they are next loaded.
          () => {},
        );
      },
      setLiked: (boardId, liked) =>
        change(
          boardId,
          (backend) => backend.setLiked(boardId, liked),
          (board) => ({
            ...board,
            liked_by_user: liked,
            likes_count: Math.max(
              0,
              board.likes_count + (board.liked_by_user === liked ? 0 : liked ? 1 : -1),
            ),
          }),
          "Your like wasn’t saved. Please try again.",
        ),
      async setPrivate(boardId, isPrivate) {
        const isDone = await change(
          boardId,
          (backend) => backend.setPrivate(boardId, isPrivate),
          (board) => ({ ...board, private: isPrivate }),
          isPrivate
            ? "Your board is still public. Please try again."
            : "Your board is still private. Please try again.",
        );
        if (isDone && !isPrivate) addToFeed(boardId);
        return isDone;
      },
      deleteBoard: (boardId) =>
        change(
          boardId,
          async () => {
            const answer = await deleteOnBackend?.(boardId);
            if (!answer?.success) throw new Error(answer?.error);
          },
          () => null,
          "Your board wasn’t deleted. Please try again.",
        ),
    };
  }, [service, deleteOnBackend, showErrorToast, keep, addToFeed, addToOwn]);

  const known = (ids: number[] | null) =>
    ids?.map((id) => records[id]).filter((board): board is BoardSummary => !!board) ?? null;
  const boards: Boards = {
    feed: { ...feed, boards: known(feed.ids)?.filter((board) => !board.private) ?? null },
    own: { ...own, boards: known(own.ids) },
    boardById: (boardId) => records[boardId],
  };

  return (
    <BoardActionsContext value={actions}>
      <BoardsContext value={boards}>{children}</BoardsContext>
    </BoardActionsContext>
  );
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
