import { type ReadonlySignal, useSignal } from "@preact/signals-react";
import { useEffect, useRef } from "react";
import { useActions } from "@/core/state/hooks";

/**
 * Asks for a list's next page and gives whether it has come, `undefined` if there was nothing to ask for or another
 * request is under way.
 */
export type FetchNextPage = () => Promise<boolean | undefined>;

export interface NextPage {
  /** It was asked for and didn't come. */
  hasFailed: ReadonlySignal<boolean>;
  /** For the list, as its end comes near. */
  reachEnd: () => Promise<void>;
  /** For the user. */
  tryAgain: () => Promise<void>;
}

/** In milliseconds. */
const PAUSE = 3000;

/** How a list comes by its next page. `ListFooter` or `NextPageFooter` show what becomes of it. */
export function useNextPage(fetchNextPage: FetchNextPage | undefined): NextPage {
  const hasFailed = useSignal(false);
  const failedAt = useRef(0);
  const underWay = useRef(0);
  const isOwed = useRef(false);
  const { send } = useActions(() => ({
    async tryAgain() {
      const hadFailed = hasFailed.peek();
      hasFailed.value = false;
      underWay.current += 1;
      const hasCome = await fetchNextPage?.();
      underWay.current -= 1;
      isOwed.current = hasCome === undefined && underWay.current === 0;
      if (hasCome ?? !hadFailed) return;
      failedAt.current = Date.now();
      hasFailed.value = true;
    },
    async reachEnd() {
      // What says so is not as high as the spinner: the end moves, and the list would ask for ever.
      const hasJustFailed = hasFailed.peek() && Date.now() - failedAt.current < PAUSE;
      if (!hasJustFailed) await send.tryAgain();
    },
  }));
  // The list doesn't reach the same end twice. What was under way has drawn it anew when it was answered.
  useEffect(() => {
    if (isOwed.current) void send.tryAgain();
  });
  return { hasFailed, ...send };
}
