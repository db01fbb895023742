import { useDeferredValue } from "react";
import { useStoreScreenContext } from "./context";

/**
 * Whether what follows a store's header may be drawn: once the store has come, and never in the page's first frame,
 * which would have to wait for all of it.
 */
export function useShowsContents(): boolean {
  const { reze } = useStoreScreenContext();
  return useDeferredValue(reze.value !== undefined, false);
}
