import { useEffect, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { timeLeft } from "./timeLeft";

/** What a countdown tells, second by second. The end has come in its last second, or at once. */
export function useTimeLeft(end: Date, onExpiry: () => void) {
  const [now, setNow] = useState(Date.now);
  const { send } = useActions(() => ({ expire: () => onExpiry() }));
  const left = end.getTime() - now;
  const isOver = left < 1_000;
  useEffect(() => {
    if (isOver) return send.expire();
    const timer = setInterval(() => setNow(Date.now()), 1_000);
    return () => clearInterval(timer);
  }, [isOver, send]);
  return timeLeft(left);
}
