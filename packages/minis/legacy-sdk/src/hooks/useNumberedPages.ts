import { useEffect, useRef, useState } from "react";
import { useActions } from "@/core/state/hooks";

type State = "loading" | "refreshing" | "idle" | "failed";

/**
 * A list that a partner gives in pages, from 1 until one is empty. One request runs at a time. After a failure all
 * that was there stays, and `fetchMore` asks for the same page again.
 */
export function useNumberedPages<Item>(fetchPage: (page: number) => Promise<readonly Item[]>) {
  const [items, setItems] = useState<readonly Item[]>();
  const [state, setState] = useState<State>("loading");
  /** 0 after the last one. */
  const nextPage = useRef(1);
  const isFetching = useRef(false);

  const { send } = useActions(() => {
    async function fetch(page: number, meanwhile: State) {
      if (!page || isFetching.current) return;
      isFetching.current = true;
      setState(meanwhile);
      try {
        const more = await fetchPage(page);
        nextPage.current = more.length ? page + 1 : 0;
        setItems((held = []) => (page === 1 ? more : [...held, ...more]));
        setState("idle");
      } catch {
        // The shopper is told, and asks again.
        setState("failed");
      } finally {
        isFetching.current = false;
      }
    }
    return {
      fetchMore: () => fetch(nextPage.current, "loading"),
      refetch: () => fetch(1, "refreshing"),
    };
  });
  useEffect(() => void send.fetchMore(), [send]);

  return { items, state, ...send };
}
