import { useActions } from "@/core/state/hooks";
import { share as openShareSheet } from "@/platform/share";
import type { ShareContent } from "@/platform/share/types";
import { useReportInteraction } from "../host/useReportInteraction";

/** Opens the phone's share sheet. Tells whether something was shared, as far as the phone knows. */
export const share = async (content: ShareContent): Promise<boolean> =>
  (await openShareSheet(content)) !== "dismissed";

/** The same, told to the app. */
export function useShare() {
  const reportInteraction = useReportInteraction();
  return useActions(() => ({
    async share(content: ShareContent): Promise<boolean> {
      reportInteraction({ interactionType: "share" });
      let isShared = false;
      try {
        isShared = await share(content);
        return isShared;
      } finally {
        reportInteraction({ interactionType: isShared ? "share_success" : "share_cancel" });
      }
    },
  })).send;
}
