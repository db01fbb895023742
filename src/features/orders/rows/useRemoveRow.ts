import { useDisappearingManager } from "@/shared/components/disappearing/DisappearingManager";

/**
 * Lets the surrounding row go and then runs what takes its item off the list, or the list would cut its leaving
 * short. Where that answers false, the row is back.
 */
export function useRemoveRow() {
  const row = useDisappearingManager();
  return async (remove: () => Promise<boolean>) => {
    await row?.disappear();
    const isRemoved = await remove();
    if (!isRemoved) row?.ref.current?.appear();
    return isRemoved;
  };
}
