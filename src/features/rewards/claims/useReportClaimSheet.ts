import { useEffect } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import type { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";

interface Reported {
  shown: InteractionType;
  campaignHandle: string;
  /** Of a refusal. */
  errorCode?: string;
}

/** Reports that a claim's sheet shows, and gives what reports the rest of it. */
export function useReportClaimSheet({ shown, campaignHandle, errorCode }: Reported) {
  const { reportEvent } = useQuillet();
  const { send } = useActions(() => ({
    report: (interactionType: InteractionType) =>
      reportEvent({
        type: "interaction",
        interactionType,
        interactionValue: campaignHandle,
        uiComponentDescription: errorCode,
      }),
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another campaign or refusal is another sheet.
  useEffect(() => send.report(shown), [shown, campaignHandle, errorCode, send]);
  return send.report;
}
