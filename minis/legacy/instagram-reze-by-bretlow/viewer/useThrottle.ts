import { useCallback, useRef, useState } from "react";

/** Drops calls that come sooner than so many milliseconds after the last one, or after the beginning. */
export function useThrottle<Values extends unknown[]>(
  callback: (...values: Values) => void,
  interval: number,
) {
  const [beginning] = useState(Date.now);
  const last = useRef(beginning);
  return useCallback(
    (...values: Values) => {
      if (Date.now() - last.current < interval) return;
      last.current = Date.now();
      callback(...values);
    },
    [callback, interval],
  );
}
