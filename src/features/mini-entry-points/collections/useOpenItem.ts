import { useActions } from "@/core/state/hooks";
import { useReportInteractionEvent } from "@/features/mini-entry-points/entryPointReports";
import { useEntryPointNavigation } from "@/features/mini-entry-points/useEntryPointNavigation";

export type OpenItem = (externalId: string | null | undefined, contentId: string | undefined) => void;

/** Gives what reports a press on an item of a collection and opens the mini there. */
export function useOpenItem(): OpenItem {
  const report = useReportInteractionEvent();
  const openMini = useEntryPointNavigation();
  return useActions(() => ({
    openItem(externalId: string | null | undefined, contentId: string | undefined) {
      report(contentId);
      // Minis know it under either name.
      openMini({ entryPointParams: externalId ? { externalId, externalID: externalId } : undefined });
    },
  })).send.openItem;
}
