import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { readEventLog } from "@/core/eventLog";
import { useConst } from "@/core/state/hooks";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { FloatingPillIndicator, type PillPosition } from "./FloatingPillIndicator";
import { TimelineView } from "./TimelineView";
import { createTimeline } from "./timeline";
import { useApolloCacheDebugger } from "./useApolloCacheDebugger";

/** Collects what the app does from now on, and shows it to whoever presses the pill. */
export function DebuggingLoggerContainer() {
  const timeline = useConst(createTimeline);
  const [pillPosition, setPillPosition] = useState<PillPosition>("top");
  const [isOpen, setIsOpen] = useState(false);
  const showSheet = useSheet();
  useApolloCacheDebugger(useApolloClient().cache);
  useEffect(() => readEventLog(timeline.add), [timeline]);

  const open = () => {
    setIsOpen(true);
    showSheet(() => <TimelineView timeline={timeline} />, {
      header: { title: "Timeline" },
      onDismiss: () => setIsOpen(false),
    });
  };

  // It would lie over what it opens.
  if (isOpen) return null;
  return (
    <FloatingPillIndicator
      unreadEventsCount={timeline.state.value.unreadEventsCount}
      pillPosition={pillPosition}
      setPillPosition={setPillPosition}
      onPress={open}
    />
  );
}
