import { useEffect, useRef } from "react";
import { useActions, useConst } from "@/core/state/hooks";
import { AssetTimeoutError } from "./assetTimeout";

interface Options {
  onLoad?: () => void;
  onError?: (error: Error) => void;
  /** Milliseconds. Default 2000. */
  timeout?: number;
  /** The caller starts the time itself, with `startTimeout`. */
  manuallyStartTimeout?: boolean;
}

/**
 * For a picture or video that must not keep the user waiting: wire its events to what this gives. The first that
 * happens counts, loaded, failed or too late, and nothing after it.
 */
export function useWithTimeout({ onLoad, onError, timeout = 2000, manuallyStartTimeout = false }: Options) {
  const isSettled = useRef(false);
  const timers = useConst(() => new Set<ReturnType<typeof setTimeout>>());
  const settle = (then: () => void) => {
    if (isSettled.current) return;
    isSettled.current = true;
    then();
  };
  const { send } = useActions(() => ({
    onLoad: () => settle(() => onLoad?.()),
    onError: (error: Error) => settle(() => onError?.(error)),
  }));
  const { send: clock } = useActions(() => ({
    startTimeout() {
      timers.add(setTimeout(() => send.onError(new AssetTimeoutError()), timeout));
    },
  }));

  useEffect(() => {
    if (!manuallyStartTimeout) clock.startTimeout();
  }, [manuallyStartTimeout, clock]);
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);

  return { ...send, ...clock };
}
