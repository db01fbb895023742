import { type Signal, signal } from "@preact/signals-react";
import { createContext, type ReactNode, useContext } from "react";
import { useLatestPageViewUuid } from "@/analytics/useLatestPageViewUuid";
import { useConst, useOnValueChange } from "@/core/state/hooks";

interface TrackedIds {
  /** Begins anew when the user comes back to the page. */
  inPageView: Signal<ReadonlySet<string>>;
  onScreen: Signal<ReadonlySet<string>>;
}

const noIds = () => signal<ReadonlySet<string>>(new Set());

const TrackedIdsContext = createContext<TrackedIds | undefined>(undefined);

/**
 * Remembers which impressions the pixels inside have reported in this page view. Lists that take their rows away
 * while scrolling need it: a row that comes back is a new pixel. A list in such a row shares the memory of the
 * list around it, since its own would go with the row.
 */
export function VirtualizedTrackingProvider({ children }: { children?: ReactNode }) {
  return useContext(TrackedIdsContext) ? children : <OutermostList>{children}</OutermostList>;
}

// The many lists in rows of another one need no memory of their own.
const OutermostList = ({ children }: { children: ReactNode }) => useSharedTrackedIds()(children);

const noTrackedIds = (): TrackedIds => ({ inPageView: noIds(), onScreen: noIds() });

function TrackingScope({ ids, children }: { ids: TrackedIds; children: ReactNode }) {
  useOnValueChange(useLatestPageViewUuid(), () => {
    ids.inPageView.value = new Set();
  });
  return <TrackedIdsContext value={ids}>{children}</TrackedIdsContext>;
}

/** The ids that have reported in this scope. Outside any scope a pixel remembers only its own. */
export function useTrackedIds(memory: keyof TrackedIds) {
  const own = useConst(noIds);
  return useContext(TrackedIdsContext)?.[memory] ?? own;
}

/**
 * Gives a function that lets what the caller draws in several places, or anew, share one memory: that around the
 * caller, or else one of the caller's own. A modal stands outside the page, and would report all of it again.
 */
export function useSharedTrackedIds() {
  const outer = useContext(TrackedIdsContext);
  const own = useConst(noTrackedIds);
  return (content: ReactNode) =>
    outer ? (
      <TrackedIdsContext value={outer}>{content}</TrackedIdsContext>
    ) : (
      <TrackingScope ids={own}>{content}</TrackingScope>
    );
}
