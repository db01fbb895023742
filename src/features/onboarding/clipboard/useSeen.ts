import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";

const TO_LOOK_AT_IT = 2000;

/** Calls back when the user has had time to see what is shown. */
export function useSeen(isShown: boolean, onSeen: (() => void) | undefined) {
  const { send } = useActions(() => ({ seen: () => onSeen?.() }));
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(send.seen, TO_LOOK_AT_IT);
    return () => clearTimeout(timer);
  }, [isShown, send]);
}
