import { createContext, useContext } from "react";
import { useDisappearingManager } from "@/shared/components/disappearing/DisappearingManager";

/** Lets go what leaves together with a row. Gives back what undoes it. */
export const LeavesWithRowContext = createContext<() => () => void>(() => () => undefined);

/**
 * Lets the surrounding row go and then runs what takes its item off the list, or the list would cut its leaving
 * short. Where that answers false, the row is back.
 */
export function useRemoveRow() {
  const row = useDisappearingManager();
  const leaveToo = useContext(LeavesWithRowContext);
  return async (remove: () => Promise<boolean>) => {
    const bringBack = leaveToo();
    await row?.disappear();
    const isRemoved = await remove();
    if (!isRemoved) {
      row?.ref.current?.appear();
      bringBack();
    }
    return isRemoved;
  };
}
