import { usePersistedState } from "@/core/storage/usePersistedState";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { ToolBoundary } from "../ToolBoundary";

const getMemoryInfoModal = lazyScreen(() => import("./MemoryInfoModal"), "MemoryInfoModal", null);

export function MemoryInfoModalContainer() {
  const [isShown, setIsShown] = usePersistedState("memoryInfoModalEnabled", { defaultValue: false });
  if (!isShown) return null;
  const MemoryInfoModal = getMemoryInfoModal();
  return (
    <ToolBoundary>
      <MemoryInfoModal onClose={() => setIsShown(false)} />
    </ToolBoundary>
  );
}
