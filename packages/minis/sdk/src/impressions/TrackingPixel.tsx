import { type ReactNode, useRef } from "react";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { IntersectionObserver } from "@/platform/visibility/IntersectionObserver";
import { useTrackingContext } from "./TrackingProvider";

/** The fraction of a view that must be on the screen. */
export const VISIBLE_THRESHOLD = { "any-visible": 0, "half-visible": 0.5, "fully-visible": 1 } as const;

interface Props<Data> {
  /** Reported at most once while the mini is open. */
  id: string;
  /** Default "half-visible". */
  threshold?: keyof typeof VISIBLE_THRESHOLD | number;
  /** How long it must stay on the screen, in milliseconds. */
  minimumViewTime?: number;
  eventData?: Data;
  onImpression?: (eventData: Data) => void;
  children?: ReactNode;
}

/** Reports that the shopper has seen what it holds. */
export function TrackingPixel<Data = undefined>({
  id,
  threshold = "half-visible",
  minimumViewTime = 0,
  eventData,
  onImpression,
  children,
}: Props<Data>) {
  const { hasBeenTracked, setTracked } = useTrackingContext();
  const isFocused = useIsScreenFocused();
  const pending = useRef<{ since: number; timer: ReturnType<typeof setTimeout> }>(undefined);

  const report = () => {
    // While this one waited, another pixel may have reported the same id.
    if (hasBeenTracked(id)) return;
    onImpression?.(eventData as Data);
    setTracked(id);
  };

  return (
    <IntersectionObserver
      active={isFocused && !hasBeenTracked(id)}
      subject={id}
      visibleThreshold={typeof threshold === "number" ? threshold : VISIBLE_THRESHOLD[threshold]}
      onEnter={({ occurredAt }) => {
        if (minimumViewTime <= 0) return report();
        pending.current = { since: occurredAt, timer: setTimeout(report, minimumViewTime) };
      }}
      onLeave={({ occurredAt }) => {
        // A busy phone runs timers late: what was seen long enough counts all the same.
        if (pending.current && occurredAt - pending.current.since <= minimumViewTime)
          clearTimeout(pending.current.timer);
      }}
    >
      {children}
    </IntersectionObserver>
  );
}
