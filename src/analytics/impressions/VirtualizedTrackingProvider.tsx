import { createContext, type ReactNode, useContext, useMemo } from "react";
import { useLatestPageViewUuid } from "@/analytics/useLatestPageViewUuid";
import { useConst } from "@/core/state/hooks";

interface TrackedIds {
  /** Begins anew when the user comes back to the page. */
  inPageView: Set<string>;
  onScreen: Set<string>;
}

const TrackedIdsContext = createContext<TrackedIds | undefined>(undefined);

/**
 * Remembers which impressions the pixels inside have reported in this page view. Lists that take their rows away
 * while scrolling need it: a row that comes back is a new pixel. A list in such a row shares the memory of the
 * list around it, since its own would go with the row.
 */
export function VirtualizedTrackingProvider({ children }: { children?: ReactNode }) {
  const outer = useContext(TrackedIdsContext);
  return outer ? children : <TrackingScope>{children}</TrackingScope>;
}

function TrackingScope({ children }: { children: ReactNode }) {
  const onScreen = useConst(() => new Set<string>());
  const pageViewUuid = useLatestPageViewUuid();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page view has a memory of its own.
  const ids = useMemo(() => ({ inPageView: new Set<string>(), onScreen }), [onScreen, pageViewUuid]);
  return <TrackedIdsContext value={ids}>{children}</TrackedIdsContext>;
}

/** The ids that have reported in this scope. Outside any scope a pixel remembers only its own. */
export function useTrackedIds(memory: keyof TrackedIds) {
  const own = useConst(() => new Set<string>());
  return useContext(TrackedIdsContext)?.[memory] ?? own;
}
