import { usePersistedState } from "@/core/storage/usePersistedState";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { ErrorBoundary } from "@/shared/components/error-views/ErrorBoundary";

const getMemoryInfoModal = lazyScreen(() => import("./MemoryInfoModal"), "MemoryInfoModal", null);

export function MemoryInfoModalContainer() {
  const [isShown, setIsShown] = usePersistedState("memoryInfoModalEnabled", { defaultValue: false });
  if (!isShown) return null;
  const MemoryInfoModal = getMemoryInfoModal();
  return (
    <ErrorBoundary>
      <MemoryInfoModal onClose={() => setIsShown(false)} />
    </ErrorBoundary>
  );
}
