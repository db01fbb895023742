import { useCallback, useRef, useState } from "react";
import { canBeShown } from "../backend/records";
import type { BoardPage, BoardSummary } from "../board";

interface State {
  /** Null before the first answer. */
  ids: number[] | null;
  /** Where the next page begins. Undefined behind the last. */
  next?: string;
  task: "first" | "more" | null;
  /** The next page didn't come, or the first while there is nothing else to show. */
  hasFailed: boolean;
}

interface Options {
  fetchPage: ((after?: string) => Promise<BoardPage>) | undefined;
  /** Gets the boards and when they were asked for. */
  keep: (boards: BoardSummary[], askedAt: number) => void;
  /** What is shown stays, and nothing says that it is old. */
  onRefreshFailed: () => void;
}

/** A list of boards that comes in pages, one at a time. */
export function useBoardPages({ fetchPage, keep, onRefreshFailed }: Options) {
  const [state, setState] = useState<State>({ ids: null, task: null, hasFailed: false });
  const hasAnswered = useRef(false);
  /** Only its answer counts. */
  const running = useRef<symbol>(undefined);
  /** What was put in front by hand, the newest first: an answer that was on its way doesn't have it. */
  const added = useRef<{ id: number; at: number }[]>([]);

  const load = useCallback(
    async (after?: string) => {
      if (!fetchPage) return;
      const request = Symbol();
      running.current = request;
      const askedAt = performance.now();
      setState((before) => ({ ...before, task: after ? "more" : "first", hasFailed: false }));
      try {
        const { success, error, data } = await fetchPage(after);
        if (!success) throw new Error(error);
        if (running.current !== request) return;
        const boards = data.boards.filter(canBeShown);
        const { end_cursor, has_next_page } = data.page_info;
        keep(boards, askedAt);
        hasAnswered.current = true;
        const newer = added.current.filter(({ at }) => at > askedAt).map(({ id }) => id);
        setState(({ ids }) => ({
          ids: [...new Set([...((after && ids) || newer), ...boards.map((board) => board.board_id)])],
          next: has_next_page ? end_cursor : undefined,
          task: null,
          hasFailed: false,
        }));
      } catch {
        if (running.current !== request) return;
        const isRefresh = !after && hasAnswered.current;
        setState((before) => ({ ...before, task: null, hasFailed: !isRefresh }));
        if (isRefresh) onRefreshFailed();
      }
      running.current = undefined;
    },
    [fetchPage, keep, onRefreshFailed],
  );

  const refresh = useCallback(() => load(), [load]);
  const { next, hasFailed } = state;
  /** Waits for the user after a failure, or the list's end would ask on and on. */
  const loadMore = useCallback(() => {
    if (next && !hasFailed && !running.current) void load(next);
  }, [load, next, hasFailed]);
  /** Asks again for what didn't come. */
  const retry = useCallback(() => void load(next), [load, next]);
  /** Puts a board that has just come into being in front. */
  const add = useCallback((id: number) => {
    added.current.unshift({ id, at: performance.now() });
    setState((before) =>
      before.ids?.includes(id) === false ? { ...before, ids: [id, ...before.ids] } : before,
    );
  }, []);
  return { ...state, refresh, loadMore, retry, add };
}
