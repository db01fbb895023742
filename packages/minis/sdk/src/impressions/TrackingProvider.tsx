import { createContext, type ReactNode, useContext } from "react";
import { useConst } from "@/core/state/hooks";

/** Which ids have been reported as seen. */
export interface Tracking {
  hasBeenTracked: (id: string) => boolean;
  setTracked: (id: string) => void;
  resetTracking: () => void;
}

/** Without a provider nothing is remembered: each time something is seen counts. */
export const TrackingContext = createContext<Tracking>({
  hasBeenTracked: () => false,
  setTracked: () => undefined,
  resetTracking: () => undefined,
});

export const useTrackingContext = () => useContext(TrackingContext);

/** Remembers for as long as the mini is open what the shopper has seen in it, on whichever screen. */
export function TrackingProvider({ children }: { children: ReactNode }) {
  const tracking = useConst((): Tracking => {
    const tracked = new Set<string>();
    return {
      hasBeenTracked: (id) => tracked.has(id),
      setTracked: (id) => tracked.add(id),
      resetTracking: () => tracked.clear(),
    };
  });
  return <TrackingContext value={tracking}>{children}</TrackingContext>;
}
