import { createContext } from "react";
import type { SharedValue } from "react-native-reanimated";
import type { RowAction } from "@/shared/components/accessibility/rowActions";

interface SwipeableRow {
  close: () => void;
  /** Lets screen readers do it without the swipe. Gives the function that takes it back. */
  offer: (action: RowAction) => () => void;
}

/** For buttons that move with the row: how far it is swiped aside, and how far it can be. */
export const SwipeContext = createContext<
  { translation: SharedValue<number>; width: SharedValue<number> } | undefined
>(undefined);

/** The row that the buttons belong to. */
export const SwipeableRowContext = createContext<SwipeableRow>({
  close: () => undefined,
  offer: () => () => undefined,
});
