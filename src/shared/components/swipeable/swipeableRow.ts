import { createContext } from "react";
import type { RowAction } from "@/shared/components/accessibility/rowActions";

interface SwipeableRow {
  close: () => void;
  /** Lets screen readers do it without the swipe. Gives the function that takes it back. */
  offer: (action: RowAction) => () => void;
}

/** The row that the buttons belong to. */
export const SwipeableRowContext = createContext<SwipeableRow>({
  close: () => undefined,
  offer: () => () => undefined,
});
