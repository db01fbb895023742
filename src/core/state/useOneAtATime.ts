import { useCallback, useRef, useState } from "react";

/**
 * For what a second press must not do again, such as paying. `run` gives `undefined` without doing anything while the
 * task before is under way.
 */
export function useOneAtATime() {
  const [isBusy, setBusy] = useState(false);
  // The second of two quick presses comes before the state has changed.
  const isRunning = useRef(false);
  const run = useCallback(async <Result>(task: () => Promise<Result>) => {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setBusy(true);
    try {
      return await task();
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  }, []);
  return { isBusy, run };
}
