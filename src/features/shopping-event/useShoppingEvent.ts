import { createContext, useContext } from "react";
import type { ShoppingEvent } from "./shoppingEvent";

interface CurrentShoppingEvent {
  shoppingEvent: ShoppingEvent | undefined;
  fetchShoppingEvent: () => Promise<void>;
}

// TODO(shopping events): no provider fetches the event, so there is never one.
export const ShoppingEventContext = createContext<CurrentShoppingEvent>({
  shoppingEvent: undefined,
  fetchShoppingEvent: async () => undefined,
});

export const useShoppingEvent = () => useContext(ShoppingEventContext);
