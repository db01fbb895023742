import { lazy } from "react";
import { useHasAccessToStaffScreen } from "@/core/flags/useHasAccessToStaffScreen";
import { ToolBoundary } from "../ToolBoundary";
import { useInAppDebugger } from "./useInAppDebugger";

const DebuggingLoggerContainer = lazy(() => import("./DebuggingLoggerContainer"));

/** Collects what the app does while the switch is on. The switch outlives a sign-out; the right to it doesn't. */
export function DebuggingLoggerGate() {
  const { debuggerEnabled } = useInAppDebugger();
  const hasAccess = useHasAccessToStaffScreen();
  if (!debuggerEnabled || !hasAccess) return null;
  return (
    <ToolBoundary>
      <DebuggingLoggerContainer />
    </ToolBoundary>
  );
}
