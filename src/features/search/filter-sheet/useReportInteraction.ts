import { useQuillet } from "@/analytics/useQuillet";
import type { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";

/** Reports what the user does with the filters. */
export function useReportInteraction() {
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    report: (interactionType: InteractionType, interactionValue?: string) =>
      reportEvent({ type: "interaction", interactionType, interactionValue }),
  })).send;
}
