import { createContext, useContext } from "react";
import type { ShoppingEvent } from "./shoppingEvent";

interface CurrentShoppingEvent {
  shoppingEvent: ShoppingEvent | undefined;
  fetchShoppingEvent: () => Promise<void>;
}

/** Without its provider there is never an event. */
export const ShoppingEventContext = createContext<CurrentShoppingEvent>({
  shoppingEvent: undefined,
  fetchShoppingEvent: async () => undefined,
});

export const useShoppingEvent = () => useContext(ShoppingEventContext);
