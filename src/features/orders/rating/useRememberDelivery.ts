import { useEffect } from "react";
import { usePersistedState } from "@/core/storage/usePersistedState";

/** Keeps when the last package came: a day later the user may be asked to rate the app. */
export function useRememberDelivery(deliveredAt: string | null | undefined) {
  const [, setLastDelivered] = usePersistedState<number>("lastDeliveredTrackerDate");
  useEffect(() => {
    const time = Date.parse(deliveredAt ?? "");
    if (time) setLastDelivered((last) => Math.max(last ?? 0, time));
  }, [deliveredAt, setLastDelivered]);
}
