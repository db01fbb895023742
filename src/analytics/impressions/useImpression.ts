import type { AppEvent } from "@/analytics/events";
import { useQuillet } from "@/analytics/useQuillet";
import { useActions } from "@/core/state/hooks";

/** Gives what reports an impression, for a `TrackingPixel`: the event as it is when the view is seen, if any. */
export function useImpression(buildEvent: () => AppEvent | null | undefined) {
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    report() {
      const event = buildEvent();
      if (event) reportEvent(event);
    },
  })).send.report;
}
