import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { ErrorBoundary } from "@/shared/components/error-views/ErrorBoundary";
import { useInAppDebugger } from "./useInAppDebugger";

const getContainer = lazyScreen(() => import("./DebuggingLoggerContainer"), "DebuggingLoggerContainer", null);

/** Collects what the app does while the switch is on. */
export function DebuggingLoggerGate() {
  const { debuggerEnabled } = useInAppDebugger();
  if (!debuggerEnabled) return null;
  const DebuggingLoggerContainer = getContainer();
  return (
    <ErrorBoundary>
      <DebuggingLoggerContainer />
    </ErrorBoundary>
  );
}
