import { effect, type ReadonlySignal, untracked, useSignal } from "@preact/signals-react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";

interface Options {
  /** There is something to put above the page's content. */
  isThere: ReadonlySignal<boolean>;
  /** The content can be pressed. */
  isPageShown: ReadonlySignal<boolean>;
}

/**
 * Whether something may stand above what a page shows. What comes late would push the page from under a finger: it
 * waits until the user comes back to the page. `letIn` is for what they have asked for.
 */
export function useRoomAbove({ isThere, isPageShown }: Options) {
  const isFocused = useIsFocused();
  const hasRoom = useSignal(true);
  useEffect(() => {
    if (!isFocused) {
      hasRoom.value = true;
      return;
    }
    return effect(() => {
      if (isPageShown.value) hasRoom.value = untracked(() => isThere.value);
    });
  }, [isFocused, isThere, isPageShown, hasRoom]);
  const { send } = useActions(() => ({
    letIn() {
      hasRoom.value = true;
    },
  }));
  return { hasRoom: hasRoom as ReadonlySignal<boolean>, letIn: send.letIn };
}
