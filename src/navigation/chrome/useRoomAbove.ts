import { effect, type ReadonlySignal, untracked, useSignal } from "@preact/signals-react";
import { useEffect, useRef } from "react";
import { useScreenFocus } from "@/core/currentPage/useScreenFocus";
import { useActions } from "@/core/state/hooks";

interface Options {
  /** There is something to put above the page's content. */
  isThere: ReadonlySignal<boolean>;
  /** The content can be pressed. */
  isPageShown: ReadonlySignal<boolean>;
}

/**
 * Whether something may stand above what a page shows. What comes late would push the page from under a finger: it
 * waits until the user comes back to the page. `letIn` is for what they have asked for: it may come at any time of this
 * visit, or of the next one when they are elsewhere.
 */
export function useRoomAbove({ isThere, isPageShown }: Options) {
  const isFocused = useScreenFocus();
  const hasRoom = useSignal(true);
  const isAskedFor = useRef(false);
  useEffect(
    () =>
      effect(() => {
        if (!isFocused.value) {
          hasRoom.value = true;
          return;
        }
        const stop = effect(() => {
          if (isPageShown.value && !isAskedFor.current) hasRoom.value = untracked(() => isThere.value);
        });
        return () => {
          stop();
          isAskedFor.current = false;
        };
      }),
    [isFocused, isThere, isPageShown, hasRoom],
  );
  const { send } = useActions(() => ({
    letIn() {
      isAskedFor.current = true;
      hasRoom.value = true;
    },
  }));
  return { hasRoom: hasRoom as ReadonlySignal<boolean>, letIn: send.letIn };
}
