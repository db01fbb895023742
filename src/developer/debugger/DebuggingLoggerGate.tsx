import { useHasAccessToStaffScreen } from "@/core/flags/useHasAccessToStaffScreen";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { ToolBoundary } from "../ToolBoundary";
import { useInAppDebugger } from "./useInAppDebugger";

const getContainer = lazyScreen(() => import("./DebuggingLoggerContainer"), "DebuggingLoggerContainer", null);

/** Collects what the app does while the switch is on. The switch outlives a sign-out; the right to it doesn't. */
export function DebuggingLoggerGate() {
  const { debuggerEnabled } = useInAppDebugger();
  const hasAccess = useHasAccessToStaffScreen();
  if (!debuggerEnabled || !hasAccess) return null;
  const DebuggingLoggerContainer = getContainer();
  return (
    <ToolBoundary>
      <DebuggingLoggerContainer />
    </ToolBoundary>
  );
}
