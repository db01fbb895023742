import { createContext, type ReactNode, useContext } from "react";
import { useConst } from "@/core/state/hooks";

const TrackedIds = createContext<Set<string> | undefined>(undefined);

/**
 * Remembers which impressions the pixels inside have reported. Lists that take their rows away while scrolling
 * need it: a row that comes back is a new pixel.
 */
export function VirtualizedTrackingProvider({ children }: { children?: ReactNode }) {
  const ids = useConst(() => new Set<string>());
  return <TrackedIds value={ids}>{children}</TrackedIds>;
}

/** The ids that have reported in this scope. Outside any scope a pixel remembers only its own. */
export function useTrackedIds() {
  const own = useConst(() => new Set<string>());
  return useContext(TrackedIds) ?? own;
}
