import { type ReadonlySignal, signal, useComputed } from "@preact/signals-react";
import { createContext, useContext } from "react";

interface EmptyViewPlacement {
  /** In points. */
  marginTop?: number;
}

/** Where a feed's screen wants its empty view. */
export const EmptyViewFeedContext = createContext<ReadonlySignal<EmptyViewPlacement>>(signal({}));

export function useEmptyViewFeedContext() {
  const placement = useContext(EmptyViewFeedContext);
  const marginTopStyle = useComputed(() => {
    const { marginTop } = placement.value;
    return marginTop ? { marginTop } : undefined;
  });
  return { marginTopStyle };
}
