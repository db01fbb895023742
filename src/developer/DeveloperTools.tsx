import { isGrayApp } from "@/core/build";
import { useHasAccessToStaffScreen } from "@/core/flags/useHasAccessToStaffScreen";
import { DebuggingLoggerGate } from "./debugger/DebuggingLoggerGate";
import { MemoryInfoModalContainer } from "./menu/MemoryInfoModalContainer";
import { useToggleDebuggerMenu } from "./menu/useToggleDebuggerMenu";
import { PellowRuntimeCheck } from "./preview/PellowRuntimeCheck";

/**
 * What lies over the app for staff and developers. Only the gates: what they open loads when it is wanted. Their
 * switches outlive a sign-out; the right to them doesn't, and shoppers' phones don't even read them.
 */
export function DeveloperTools() {
  if (!useHasAccessToStaffScreen()) return null;
  return (
    <>
      {isGrayApp() && <DeveloperMenu />}
      <MemoryInfoModalContainer />
      <DebuggingLoggerGate />
      <PellowRuntimeCheck />
    </>
  );
}

function DeveloperMenu() {
  useToggleDebuggerMenu();
  return null;
}
