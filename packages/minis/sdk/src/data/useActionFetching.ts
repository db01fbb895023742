import type { ActionResult, MiniPageInfo } from "@app/minis-platform";
import { useLayoutEffect, useRef, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { formatError, MiniError } from "../api/errors";
import { type CheckOptions, faultOf } from "../api/faultOf";

/** An action that reads something: `params` can also have a fetch policy and a cursor. */
export type DataAction<Params, Data> = (
  params: Params,
) => Promise<ActionResult<{ data: Data; pageInfo?: MiniPageInfo }>>;

export interface FetchingOptions<Data> extends CheckOptions<Data> {
  skip?: boolean;
}

interface Held<Data> {
  data: Data | null;
  pageInfo: MiniPageInfo;
  loading: boolean;
  error: Error | null;
  /** Which fetch brought the data. */
  turn: number;
}

const NO_PAGE: MiniPageInfo = { hasNextPage: false, endCursor: null };

/** What the hooks for the app's own data stand on: asks when drawn, and again when the parameters say something new. */
export function useActionFetching<Params extends object, Data>(
  action: DataAction<Params, Data>,
  params: Params,
  { skip, ...check }: FetchingOptions<Data>,
  loading: boolean,
) {
  const [shown, setShown] = useState<Held<Data>>({
    data: null,
    pageInfo: NO_PAGE,
    loading,
    error: null,
    turn: 0,
  });
  // Answers can come faster than they are drawn.
  const held = useRef(shown);
  /** Only the newest fetch counts. What came before `opened` belongs to other parameters. */
  const turns = useRef({ newest: 0, opened: 0 });
  const nextPage = useRef<{ of: string; done: Promise<void> }>(undefined);

  const { send } = useActions(() => ({
    show(change: Partial<Held<Data>>) {
      held.current = { ...held.current, ...change };
      setShown(held.current);
    },
    async ask(more: object) {
      try {
        const result = await action({ ...params, ...more });
        if (!result.ok) throw result.error;
        const { data, pageInfo = NO_PAGE } = result.data ?? {};
        return { page: { data: data ?? null, pageInfo }, error: faultOf(data as Data, check) };
      } catch (failure) {
        return { error: formatError(check, failure) ?? new MiniError(check) };
      }
    },

    async open() {
      const turn = ++turns.current.newest;
      send.show({ loading: true });
      const { page, error } = await send.ask({});
      if (turn !== turns.current.newest) return;
      const found = page && !error ? page : { data: null, pageInfo: NO_PAGE };
      send.show({ ...found, turn, loading: false, error });
    },

    /** What is held stays until there is something newer. */
    async refetch(): Promise<void> {
      const turn = ++turns.current.newest;
      const { page, error } = await send.ask({ fetchPolicy: "network-only" });
      if (turn === turns.current.newest) send.show({ ...(page && { ...page, turn }), loading: false, error });
      if (error) throw error;
    },

    /** Lists ask several times at their end: whoever asks for the same page shares it. */
    async fetchMore(): Promise<void> {
      const { turn, pageInfo } = held.current;
      if (turn < turns.current.opened || !pageInfo.hasNextPage || !pageInfo.endCursor) return;
      const of = `${turn} ${pageInfo.endCursor}`;
      if (nextPage.current?.of !== of) {
        const done = send.append(pageInfo.endCursor).finally(() => {
          if (nextPage.current?.done === done) nextPage.current = undefined;
        });
        nextPage.current = { of, done };
      }
      return nextPage.current.done;
    },
    async append(after: string) {
      const { turn } = held.current;
      const { page, error } = await send.ask({ after });
      if (page && turn === held.current.turn) {
        const { data } = held.current;
        const isList = Array.isArray(data) && Array.isArray(page.data);
        send.show({ ...page, data: isList ? (data.concat(page.data) as Data) : page.data, error });
      }
      if (error) throw error;
    },
  }));

  const wanted = JSON.stringify(params);
  const isSkipped = skip === true;
  // Before anything is painted, or a list that doesn't load yet would look empty.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them changes what is fetched.
  useLayoutEffect(() => {
    turns.current.opened = turns.current.newest + 1;
    if (!isSkipped) void send.open();
  }, [action, wanted, check.hook, check.validator, isSkipped, send]);

  return { ...shown, refetch: send.refetch, fetchMore: send.fetchMore };
}
