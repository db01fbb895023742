import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useActions } from "@/core/state/hooks";
import { useOnAppActivate } from "@/platform/appState";

const HOUR = 60 * 60_000;

/** Renews a page for who comes back to it, from another one or from outside the app, after an hour or more. */
export function useHourlyRefresh(refresh: () => void) {
  const isFocused = useIsFocused();
  const refreshedAt = useRef(Date.now());
  const { send } = useActions(() => ({
    refreshIfOld() {
      if (!isFocused || Date.now() - refreshedAt.current < HOUR) return;
      refreshedAt.current = Date.now();
      refresh();
    },
  }));
  useEffect(() => {
    if (isFocused) send.refreshIfOld();
  }, [isFocused, send]);
  useOnAppActivate(send.refreshIfOld);
}
