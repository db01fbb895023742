import { useQuillet } from "@/analytics/useQuillet";
import type { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";

/** Gives what reports an interaction with the notification settings. */
export function useReportEvent() {
  const { reportEvent } = useQuillet();
  const { send } = useActions(() => ({
    report: (interactionType: InteractionType, uiComponentDescription: string, interactionValue: string) =>
      reportEvent({
        type: "interaction",
        pageType: PageType.Notifications,
        interactionType,
        uiComponentDescription,
        interactionValue,
      }),
  }));
  return send.report;
}
