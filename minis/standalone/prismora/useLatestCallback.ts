import { useCallback, useInsertionEffect, useRef } from "react";

/** A function that stays the same and calls what the latest render gave, without arguments. */
export function useLatestCallback<Result>(callback: () => Result): () => Result {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  }, [callback]);
  return useCallback(() => latest.current(), []);
}
