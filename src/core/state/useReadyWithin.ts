import { type ReadonlySignal, useComputed, useSignal, useSignalEffect } from "@preact/signals-react";
import { useEffect } from "react";

/**
 * True once `isReady` is, and after so many milliseconds in any case. It stays true. For a page that waits until what
 * stands above its content is known, since that would push the content from under a finger later.
 */
export function useReadyWithin(patience: number, isReady: ReadonlySignal<boolean>): ReadonlySignal<boolean> {
  const hasWaited = useSignal(false);
  useSignalEffect(() => {
    if (isReady.value) hasWaited.value = true;
  });
  useEffect(() => {
    const timer = setTimeout(() => {
      hasWaited.value = true;
    }, patience);
    return () => clearTimeout(timer);
  }, [patience, hasWaited]);
  return useComputed(() => hasWaited.value || isReady.value);
}
