import { useEffect, useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";

/** Reports each of the sheet's panels once. */
export function useConnectEmailSheetImpression(isShowingOther: boolean) {
  const { reportEvent } = useQuillet();
  const reported = useRef(new Set<string>());
  const panel = isShowingOther ? "other" : "select_provider";
  useEffect(() => {
    if (reported.current.has(panel)) return;
    reported.current.add(panel);
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.ConnectEmailSheetContentImpression,
      interactionValue: panel,
    });
  }, [panel, reportEvent]);
}
