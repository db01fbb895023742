import { useHasAccessToStaffScreen } from "@/core/flags/useHasAccessToStaffScreen";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { ToolBoundary } from "../ToolBoundary";

const getMemoryInfoModal = lazyScreen(() => import("./MemoryInfoModal"), "MemoryInfoModal", null);

export function MemoryInfoModalContainer() {
  const [isShown, setIsShown] = usePersistedState("memoryInfoModalEnabled", { defaultValue: false });
  const hasAccess = useHasAccessToStaffScreen();
  if (!isShown || !hasAccess) return null;
  const MemoryInfoModal = getMemoryInfoModal();
  return (
    <ToolBoundary>
      <MemoryInfoModal onClose={() => setIsShown(false)} />
    </ToolBoundary>
  );
}
