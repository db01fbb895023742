import { DebuggingLoggerGate } from "./debugger/DebuggingLoggerGate";
import { MemoryInfoModalContainer } from "./menu/MemoryInfoModalContainer";
import { useToggleDebuggerMenu } from "./menu/useToggleDebuggerMenu";
import { PellowRuntimeCheck } from "./preview/PellowRuntimeCheck";

/** What lies over the app for staff and developers. Only the gates: what they open loads when it is wanted. */
export function DeveloperTools() {
  useToggleDebuggerMenu();
  return (
    <>
      <DebuggingLoggerGate />
      <MemoryInfoModalContainer />
      <PellowRuntimeCheck />
    </>
  );
}
