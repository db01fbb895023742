import { useCallback, useRef, useState } from "react";
import type { BoardPage, BoardSummary } from "../board";

interface State {
  /** Null before the first answer. */
  ids: number[] | null;
  /** Where the next page begins. Undefined behind the last. */
  next?: string;
  task: "first" | "more" | null;
  hasFailed: boolean;
}

type FetchPage = (after?: string) => Promise<BoardPage>;

/** A list of boards that comes in pages, one at a time. `keep` gets the boards and when they were asked for. */
export function useBoardPages(
  fetchPage: FetchPage | undefined,
  keep: (boards: BoardSummary[], askedAt: number) => void,
) {
  const [state, setState] = useState<State>({ ids: null, task: null, hasFailed: false });
  /** Only its answer counts. */
  const running = useRef<symbol>(undefined);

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
        keep(data.boards, askedAt);
        const { end_cursor, has_next_page } = data.page_info;
        setState(({ ids }) => ({
          ids: [...new Set([...((after && ids) || []), ...data.boards.map((board) => board.board_id)])],
          next: has_next_page ? end_cursor : undefined,
          task: null,
          hasFailed: false,
        }));
      } catch {
        if (running.current !== request) return;
        setState((before) => ({ ...before, task: null, hasFailed: true }));
      }
      running.current = undefined;
    },
    [fetchPage, keep],
  );

  const refresh = useCallback(() => load(), [load]);
  const { next } = state;
  const loadMore = useCallback(() => {
    if (next && !running.current) void load(next);
  }, [load, next]);
  /** Puts a board that has just come into being in front. */
  const add = useCallback(
    (id: number) =>
      setState((before) =>
        before.ids?.includes(id) === false ? { ...before, ids: [id, ...before.ids] } : before,
      ),
    [],
  );
  return { ...state, refresh, loadMore, add };
}
