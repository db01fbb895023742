import { useActions } from "@/core/state/hooks";
import { useReportInteractionEvent } from "./entryPointReports";
import { useEntryPointNavigation } from "./useEntryPointNavigation";

/** For entry points that are one thing to press: reports the press and opens the mini. */
export function useOpenByPress() {
  const report = useReportInteractionEvent();
  const openMini = useEntryPointNavigation();
  return useActions(() => ({
    open() {
      report();
      openMini();
    },
  })).send.open;
}
