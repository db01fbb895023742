import { lazy } from "react";
import { useHasAccessToStaffScreen } from "@/core/flags/useHasAccessToStaffScreen";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { ToolBoundary } from "../ToolBoundary";

const MemoryInfoModal = lazy(() => import("./MemoryInfoModal"));

export function MemoryInfoModalContainer() {
  const [isShown, setIsShown] = usePersistedState("memoryInfoModalEnabled", { defaultValue: false });
  const hasAccess = useHasAccessToStaffScreen();
  if (!isShown || !hasAccess) return null;
  return (
    <ToolBoundary>
      <MemoryInfoModal onClose={() => setIsShown(false)} />
    </ToolBoundary>
  );
}
