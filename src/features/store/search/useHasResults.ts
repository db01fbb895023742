import { type ReadonlySignal, useSignal } from "@preact/signals-react";
import { useLayoutEffect } from "react";
import { useProductSearch } from "./productSearch";

/** Whether the search around the caller has answered. From then on nothing may push its products away. */
export function useHasResults(): ReadonlySignal<boolean> {
  const { results } = useProductSearch();
  const hasResults = useSignal(!!results);
  useLayoutEffect(() => {
    hasResults.value = !!results;
  }, [hasResults, results]);
  return hasResults;
}
